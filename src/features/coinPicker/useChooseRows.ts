import { CHOOSE_API_TYPE, CHOOSE_ASSET_KINDS, type ChooseTab } from './models';
import { useChooseCoinsQuery } from './queries';
import { buildListRows, buildSectionRows, type ChooseListState } from './rows';

type Query = ReturnType<typeof useChooseCoinsQuery>;

const getState = ({ data, error, assets }: Query): ChooseListState => ({
  assets,
  loading: !data && !error,
  failed: !data && Boolean(error),
});

/** The rows of the picker's tab, from the server's lists or, while something is searched, from what it finds. */
export const useChooseRows = (tab: ChooseTab, search: string, hideFiat: boolean) => {
  const crypto = useChooseCoinsQuery({ type: CHOOSE_API_TYPE.crypto, search: '' });
  const gold = useChooseCoinsQuery({ type: CHOOSE_API_TYPE.gold, search: '', enabled: !hideFiat });
  const fiat = useChooseCoinsQuery({ type: CHOOSE_API_TYPE.fiat, search: '', enabled: !hideFiat });
  const found = useChooseCoinsQuery({ type: CHOOSE_API_TYPE[tab], search, enabled: search !== '' });
  const byKind = { crypto, gold, fiat };
  const shown = hideFiat ? [crypto] : [crypto, gold, fiat];

  const getActive = () => {
    if (search) return found;
    return tab === 'all' ? undefined : byKind[tab];
  };
  const active = getActive();
  const states = { crypto: getState(crypto), gold: getState(gold), fiat: getState(fiat) };

  return {
    rows: active ? buildListRows(tab, getState(active)) : buildSectionRows(CHOOSE_ASSET_KINDS, states),
    /** The list that loads on as it is read. The overview has none: of that nothing is `loaded`. */
    query: active ?? crypto,
    loaded: active?.assets.length ?? 0,
    refresh: () => Promise.allSettled((active ? [active] : shown).map((query) => query.refetch())),
    /** Asks again for the list whose failure is shown. */
    retry: (failed: ChooseTab) => void (search || failed === 'all' ? found : byKind[failed]).refetch(),
  };
};
