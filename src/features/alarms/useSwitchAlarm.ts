/*
 * Switches a price alarm through changeAlarmStatus, which gets the former status beside the new
 * one. A failure is caught here and shown with the description of the coin, so callers get no
 * promise to wait for.
 */
import { useTranlator } from '@/core/language/language';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { describeAlarm } from './describeAlarm';
import type { PriceAlarm } from './models';
import { changeAlarmStatus } from './mutations';

/** Gives the operation that turns an alarm on or off. */
export const useSwitchAlarm = () => {
  const { language } = useTranlator();
  const handleError = useErrorHandler();
  return (alarm: PriceAlarm, isOn: boolean) => {
    // The coin may be absent; then the condition has an undefined asset.
    const { id, coin, metric, base_value: baseValue, target_value: targetValue, repetition } = alarm;
    const condition = { asset: coin?.id, metric, baseValue, targetValue, repetition };
    // The former status is taken to be the opposite of the wanted one, not read from the alarm:
    // isOn true gives 'disabled', then 'enabled'.
    const [former, value] = isOn ? (['disabled', 'enabled'] as const) : (['enabled', 'disabled'] as const);
    changeAlarmStatus({ id: { id, condition, language }, former, value }).catch((failure: unknown) =>
      handleError(failure, { subject: describeAlarm(coin, language) }),
    );
  };
};
