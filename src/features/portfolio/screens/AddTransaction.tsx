import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { AuthButton } from '@/ui/controls/AuthButton';
import { SegmentBtn } from '@/ui/controls/SegmentBtn';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Icons } from '@/ui/icons/Icons';
import { DatePicker } from '@/ui/inputs/DatePicker';
import { FormContainer } from '@/ui/inputs/FormContainer';
import { writeDateInput } from '@/ui/inputs/parseDateInput';
import { SegmentInput } from '@/ui/inputs/SegmentInput';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { useToast } from '@/ui/toast/toast';

import { AssetField } from '../components/AssetField';
import { Field } from '../components/Field';
import { PortfolioPage } from '../components/PortfolioPage';
import { PortfoTotalCoinValue } from '../components/PortfoTotalCoinValue';
import { PriceFields } from '../components/PriceFields';
import type { TransactionType } from '../models';
import { getPortfolioTexts } from '../texts';
import type { TransactionFault } from '../transaction';
import { useSaveTransaction } from '../useSaveTransaction';
import { useSubmission } from '../useSubmission';
import { amountUnits, useTransactionForm } from '../useTransactionForm';

const types: readonly TransactionType[] = ['sell', 'buy'];

const useFaultText = () => {
  const { value, language } = useTranlator();
  return (fault: TransactionFault, assetName: string) =>
    ({
      ...getPortfolioTexts(language).faults,
      asset: value.choosecoin,
      nothingHeld: value.first_trans_error,
      notHeld: `${assetName} ${value.trans_error_exist}`,
      tooMuch: value.trans_error,
    })[fault];
};

/** Records a purchase or a sale, or changes one that was recorded. */
export const AddTransaction = () => {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<Routes, 'AddTransaction'>>();
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const { width } = useWindowDimensions();
  const toast = useToast();
  const getFaultText = useFaultText();
  const form = useTransactionForm(params);
  const edited = params.editObject;
  const { save, isSaved, mayBeStored } = useSaveTransaction(edited?.id);

  const typeIndex = useSharedValue(types.indexOf(form.type));
  const unitIndex = useSharedValue(amountUnits.indexOf(form.unit));
  const typeName = form.type === 'buy' ? value.buy : value.sell;
  const addTitle = language === 'fa' ? `${value.add_trans} ${typeName}` : value.add_trans;
  const editTitle = language === 'fa' ? `${value.edit_transaction} ${typeName}` : value.edit_transaction;

  const chooseAsset = () => {
    const options: Routes['ChooseCoins'] = { id: 3, callbackData: (_list, asset) => form.changeAsset(asset) };
    // `navigate` would go back to the picker that may have led here, and the form would be gone
    navigation.dispatch(StackActions.push('ChooseCoins', options));
  };

  const assetName = getLocalizedLabel(form.asset, language);
  const send = async () => {
    const body = form.check(mayBeStored());
    if (typeof body !== 'string') {
      const { portfolio, asset, entry, isHourOpen } = form;
      const subject = getPortfolioTexts(language).trade[body.type](assetName);
      await save(body, { portfolioId: portfolio.id, assetId: asset?.id ?? 0, entry, isHourOpen, subject });
    } else toast({ type: 'fail', message: getFaultText(body, assetName) });
  };
  // the day's prices may still be on their way
  const { submit, isSubmitting } = useSubmission(send, form.isAwaited);
  const isSending = isSubmitting || isSaved;

  return (
    <PortfolioPage>
      <HeaderBack navigation={navigation} title={edited ? value.edit_transaction : value.new_transaction} />
      <FormContainer isSending={isSending}>
        <View style={styles.form}>
          <SegmentBtn
            buttons={[
              { id: 0, label: value.sell, tintColor: color.COLOR_RED_PRIMARY },
              { id: 1, label: value.buy, tintColor: color.COLOR_PRIMARY },
            ]}
            width={width - 40}
            height={45}
            currentIndex={typeIndex}
            onChange={(index) => form.changeType(types[index]!)}
            type={edited && 'edit'}
          />
          <Field caption={value.choosecoin}>
            <AssetField asset={form.asset} onPress={edited ? undefined : chooseAsset} />
          </Field>
          <Field caption={form.type === 'buy' ? value.buy_date : value.sell_date}>
            <DatePicker
              key={form.firstDay.toString()}
              currentDate={writeDateInput(form.firstDay, language)}
              onChangeDate={form.changeDay}
              onInvalidDate={() => form.changeDay()}
              disableFutureDate={form.isFutureRefused}
            />
          </Field>
          <Field caption={`${value.total} ${typeName}`}>
            <SegmentInput
              accessibilityLabel={`${value.total} ${typeName}`}
              value={form.amount}
              onTextChange={form.changeAmount}
              keyText="second"
              segmentArray={[
                { id: 0, label: value.usd, disabled: Boolean(edited) },
                { id: 1, label: value.toman, disabled: Boolean(edited) },
                { id: 2, label: value.unit },
              ]}
              selectedIndex={amountUnits.indexOf(form.unit)}
              currentIndex={unitIndex}
              setIsChanges={(index) => form.changeUnit(amountUnits[index]!)}
              fontSizeInput={12}
            />
            {form.type === 'sell' && form.asset && (
              <PortfoTotalCoinValue
                portfolio={form.portfolio}
                coin={form.asset}
                indexSegmentAmount={amountUnits.indexOf(form.unit)}
                onSelect={form.takeAll}
              />
            )}
          </Field>
          {form.asset && <PriceFields {...form} />}
        </View>
      </FormContainer>
      <AuthButton
        icon={Icons.Add}
        title={edited ? editTitle : addTitle}
        loading={isSending}
        onPress={submit}
        style={styles.submit}
      />
    </PortfolioPage>
  );
};

const styles = StyleSheet.create({
  form: { paddingHorizontal: 20, paddingTop: 8 },
  submit: { width: 'auto', marginHorizontal: 20, marginVertical: 12 },
});
