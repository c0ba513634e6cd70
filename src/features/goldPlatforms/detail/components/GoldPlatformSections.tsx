import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { TextChips } from '@/features/exchange';
import { DetailCard } from '@/ui/layout/DetailCard';
import { Text } from '@/ui/text/Text';

import type { GoldPlatformRecord } from '../../models';
import { describeRegistration, describeTerms, listCapabilities, listContacts } from '../facts';
import { FactTable } from './FactTable';

type Props = { platform: GoldPlatformRecord };

export const GoldPlatformTerms = ({ platform }: Props) => {
  const { language, value } = useTranlator();
  const facts = describeTerms(platform, language, value);
  if (!facts.length) return null;
  return (
    <DetailCard title={value.gold_platform_main_info}>
      <FactTable facts={facts} />
    </DetailCard>
  );
};

export const GoldPlatformCapabilities = ({ platform }: Props) => {
  const { value } = useTranlator();
  const capabilities = listCapabilities(platform, value);
  if (!capabilities.length) return null;
  return (
    <DetailCard title={value.gold_platform_capabilities}>
      <TextChips texts={capabilities} />
    </DetailCard>
  );
};

export const GoldPlatformRegistration = ({ platform }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const facts = describeRegistration(platform, value);
  if (!facts.length) return null;
  return (
    <DetailCard title={value.gold_platform_registration}>
      <FactTable facts={facts} />
      <Text size={11} style={{ lineHeight: 20, color: color.COLOR_TEXT_200, ...direction.text }}>
        {value.gold_platform_license_disclaimer}
      </Text>
    </DetailCard>
  );
};

export const GoldPlatformContact = ({ platform }: Props) => {
  const { language, value } = useTranlator();
  const contacts = listContacts(platform, language, value);
  if (!contacts.length) return null;
  return (
    <DetailCard title={value.gold_platform_contact}>
      <FactTable facts={contacts} />
    </DetailCard>
  );
};
