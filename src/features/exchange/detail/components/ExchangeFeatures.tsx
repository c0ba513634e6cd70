import { useTranlator } from '@/core/language/language';
import { DetailCard } from '@/ui/layout/DetailCard';
import { SectionTitle } from '@/ui/text/SectionTitle';

import { TextChips } from '../../components/TextChips';
import type { ExchangeDetailModel } from '../../models';
import { listBenefits, listMarketTypes } from '../facts';

/** What an exchange offers. */
export const ExchangeFeatures = ({ exchange }: { exchange: ExchangeDetailModel }) => {
  const { language, value } = useTranlator();
  const benefits = listBenefits(exchange, language);
  const markets = listMarketTypes(exchange, value);
  if (!benefits.length && !markets.length) return null;
  return (
    <DetailCard>
      {benefits.length > 0 && (
        <>
          <SectionTitle>{value.feature_exchanges}</SectionTitle>
          <TextChips texts={benefits} />
        </>
      )}
      {markets.length > 0 && (
        <>
          <SectionTitle>{value.exchange_market_types}</SectionTitle>
          <TextChips isChief texts={markets} />
        </>
      )}
    </DetailCard>
  );
};
