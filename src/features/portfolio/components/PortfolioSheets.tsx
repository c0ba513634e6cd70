/*
 * Turns the parent's sheet value into the matching sheet, or into nothing when there is none.
 * Closing a sheet clears that value, and the list leads to creation by setting another one. The
 * draft of a portfolio name is held here because the name sheet is unmounted between uses.
 */
import { useState } from 'react';

import type { PortfoCoinModel, PortfoListModel, PortfoModel } from '../models';
import { AssetSheet } from './AssetSheet';
import { PortfolioListSheet } from './PortfolioListSheet';
import { PortfolioNameSheet } from './PortfolioNameSheet';

/**
 * What a sheet needs travels with its name, so the types rule out an edit or asset sheet without
 * its portfolio.
 */
export type OpenSheet =
  | { name: 'list' | 'create' }
  | { name: 'edit'; portfolio: PortfoModel }
  | { name: 'asset'; portfolio: PortfoModel; asset: PortfoCoinModel };

type Props = {
  sheet?: OpenSheet;
  setSheet: (sheet?: OpenSheet) => void;
  currentId?: string;
  /** Without one the default portfolio is shown. */
  choose: (portfolio?: PortfoListModel) => void;
  addTransaction: (asset: PortfoCoinModel) => void;
};

/** The sheets of the tab, of which one is open at a time. */
export const PortfolioSheets = ({ sheet, setSheet, currentId, choose, addTransaction }: Props) => {
  const close = () => setSheet();
  // portfolioId ties the draft to its portfolio and is undefined for one being created. Text typed
  // for "a" is not offered when "b" is edited; that sheet starts with the saved name.
  const [unsaved, setUnsaved] = useState<{ portfolioId?: string; name: string }>();
  switch (sheet?.name) {
    case 'list':
      return (
        <PortfolioListSheet
          currentId={currentId}
          onChoose={choose}
          onCreate={() => setSheet({ name: 'create' })}
          onClosed={close}
        />
      );
    case 'create':
    case 'edit': {
      // undefined makes the sheet create. After a deletion choose is called without an argument,
      // which brings back the default portfolio.
      const portfolio = sheet.name === 'edit' ? sheet.portfolio : undefined;
      return (
        <PortfolioNameSheet
          portfolio={portfolio}
          name={unsaved && unsaved.portfolioId === portfolio?.id ? unsaved.name : portfolio?.name}
          onChangeName={(name) => setUnsaved(name === undefined ? undefined : { portfolioId: portfolio?.id, name })}
          onCreated={(created) => created && choose(created)}
          onDeleted={choose}
          onClosed={close}
        />
      );
    }
    case 'asset':
      return (
        <AssetSheet
          portfolioId={sheet.portfolio.id}
          asset={sheet.asset}
          onAddTransaction={() => addTransaction(sheet.asset)}
          onClosed={close}
        />
      );
    default:
      return null;
  }
};
