/*
 * Holds the data of each phone against the game's own tables, types and templates, and logs what
 * doesn't match. Run builds the item ids and the charge tables once, then takes the phones one
 * after another: it loads one, logs its faults and sets its edition's overrides. The FaultsOf
 * iterators and SellsWhatItAsksFor judge without logging; the first FaultsOf passes on what the
 * second finds in the boards.
 */
using Scamper.Game.Online;
using Scamper.Game.Platform;
using Scamper.Phone;

namespace Scamper.Studio;

/// <summary>Reads every phone, and looks for items, charges, classes, messages and template values that don't exist.
/// It applies the editions, so the templates of this game are changed afterwards.</summary>
public static class PhoneCheck
{
    public static void Run(PhoneFiles phones)
    {
        var items = ItemManager.ReadTable().Select(item => item.itemId).ToHashSet();
        var tables = new ChargeTables();
        tables.Load("");
        foreach (var name in phones.Names)
            try
            {
                var phone = phones.Load(name);
                // FaultsOf is lazy, so its checks run inside this loop. An exception in one of
                // them lands in the catch below, and this phone's edition is then not applied.
                foreach (var fault in FaultsOf(phone, items, tables)) EngineLog.Error($"phones/{name}: {fault}");
                foreach (var (key, value) in phone.Edition) TemplateOverrides.Set("scenes/Boot", key, value.ToString());
            }
            catch (Exception failure) when (failure is PhoneFileException or FormatException or ArgumentException)
            {
                // The loop goes on with the next phone. Exceptions of other types end the whole
                // run.
                EngineLog.Error($"phones/{name}: {failure.Message}");
            }
    }

    static IEnumerable<string> FaultsOf(PhoneProfile phone, HashSet<int> items, ChargeTables tables)
    {
        foreach (var name in phone.MissingClasses.Except(JavaNames.All)) yield return $"there is no Java class {name}";
        // This is a list because the boards' prizes and the page buttons' data are added to it
        // before the last loop judges them all.
        var rewards = phone.Codes.Values.Concat(phone.Mails.Values.Select(mail => mail.Rewards)).SelectMany(entries => entries).ToList();
        rewards.AddRange(phone.Boards.All().SelectMany(board => board.Prizes).Select(prize => prize.Reward));
        foreach (var fault in FaultsOf(phone.Boards, phone.Pages)) yield return fault;
        if (phone.ServerList.GetValueOrDefault("competitionCon").AsText() is { Length: > 0 } condition && !SellsWhatItAsksFor(condition, tables))
            yield return $"the competition's condition \"{condition}\" names a charge that does not sell what it asks for";
        foreach (var button in phone.Pages.Values.Select(page => page.Button).OfType<PageButton>().Where(button => button.Message.Length > 0))
        {
            // GetMethod finds public methods alone, and the method must take exactly one string.
            if (typeof(VantoroSDK).GetMethod(button.Message, [typeof(string)]) is null) yield return $"the game has no message \"{button.Message}\"";
            if (JsonExtension.ParseObject(button.Data) is not { } offer || offer["chargeId"] is null) continue;
            if (!tables.Charges.ContainsKey(offer.optInt("chargeId"))) yield return $"a page names the unknown charge {offer["chargeId"]}";
            rewards.AddRange(offer.optString("data").Split(',', StringSplitOptions.RemoveEmptyEntries));
        }
        // A reward needs three fields. Types 1 and 2 also need a positive count and a known item,
        // so 1_20_0 fails; type 3 passes with whatever follows and its id is not looked up.
        foreach (var reward in rewards)
            if (NumberText.Fields(reward, fallback: 0) is not ([3, _, _] or [1 or 2, _, > 0])) yield return $"the reward \"{reward}\" is not \"type_id_num\"";
            else if (NumberText.Fields(reward, fallback: 0) is [1 or 2, var item, _] && !items.Contains(item)) yield return $"a reward names the unknown item {item}";
    }

    static bool SellsWhatItAsksFor(string condition, ChargeTables tables) =>
        NumberText.ReadFields(condition) is [{ } code, { } value, { } charge] && tables.SaleOf(charge)?.Row.itemId == EntryCondition.ItemOf(code, value);

    static IEnumerable<string> FaultsOf(BoardRules boards, Dictionary<string, PageText> pages)
    {
        foreach (var page in boards.Competitions.Except(pages.Keys)) yield return $"the competition \"{page}\" has no page";
        foreach (var name in boards.Nicknames.Where(name => name.Length is 0 or > JoinChallengeUI.LongestName))
            yield return $"the nickname \"{name}\" is unfit";
        // Equal nicknames count once: ten names of which two are the same suffice for nine rivals,
        // not for ten.
        if (boards.Nicknames.Distinct().Count() < boards.All().Max(board => board.Rivals)) yield return "there are too few nicknames for a board's rivals";
        if (Content.Load<Template>("Online/Managers")?.Prototype.Get<ChallengeManager>() is not { } game) yield break;
        foreach (var (arena, type) in new[] { (boards.GoldArena, ChallengeType.黄金VIP场), (boards.CoinArena, ChallengeType.全民抢金币) })
        {
            // A reward entry is "type_id_num", and the game's text is "rank_id_num".
            var paid = string.Join(',', arena.Prizes.Select((prize, index) => $"{index + 1}_{prize.Reward.Split('_', 2)[^1]}"));
            // The prizes 1_20_5 and 1_20_3 lose their type and gain their rank, which gives
            // "1_20_5,2_20_3". The game's text must match that exactly, order included. An arena
            // without rivals is not compared.
            if (arena.Rivals > 0 && paid != game.GetReward(type)) yield return $"{arena.Title} pays {paid}, but the game shows {game.GetReward(type)}";
        }
    }
}
