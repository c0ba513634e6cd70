import { getNumberFormatter } from '@/core/numbers/formatters';

import { leaderboardTexts } from './texts';

const formatter = getNumberFormatter({ language: 'fa', template: 'number', precision: 'high' });

export const formatScore = (score: number) => `${formatter.toPlainString(score)} ${leaderboardTexts.points}`;
