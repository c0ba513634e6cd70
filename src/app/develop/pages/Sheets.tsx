/*
 * Opens the app's sheets and modals one by one from a list of buttons. A single state value names
 * the open example, and each sheet compares it with its own name to decide whether it is visible.
 * Callbacks from the sheets write short lines to a log under the buttons, and cancelling clears
 * the state again. The sample texts exist in both languages, so the layouts can be seen in either
 * direction.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { DatePicker } from '@/ui/inputs/DatePicker';
import { FormInput } from '@/ui/inputs/FormInput';
import { closeOpenLayers } from '@/ui/layout/openLayers';
import { CenterModal } from '@/ui/modals/CenterModal';
import { ImagePickerModal } from '@/ui/modals/ImagePickerModal';
import { ConfirmModeSheet } from '@/ui/sheets/ConfirmModeSheet';
import { DeleteModeSheet } from '@/ui/sheets/DeleteModeSheet';
import { SortingModeSheet } from '@/ui/sheets/SortingModeSheet';
import { TextModeSheet } from '@/ui/sheets/TextModeSheet';
import { Text } from '@/ui/text/Text';

/**
 * Indexed by the current language, so both entries need the same keys. The long text ends in a
 * space because it is also repeated 20 times in a row, and the sentences would otherwise run
 * together.
 */
const texts = {
  fa: {
    title: 'حذف لیست تحت‌نظر',
    question: 'لیست «ارزهای محبوب من» حذف شود؟ این کار بازگشت ندارد.',
    long: 'حجم بازار، حاصل‌ضرب قیمت هر واحد در تعداد واحدهای در گردش است و جایگاه هر ارز را نشان می‌دهد. ',
    yes: 'حذف',
    yesLong: 'بله، همین حالا برای همیشه حذف کن',
    no: 'انصراف',
    hub: 'برای خواندن همه گفت‌وگو به هاب بروید.',
    report: 'گزارش تخلف',
    gallery: 'گالری',
    camera: 'دوربین',
  },
  en: {
    title: 'Delete watchlist',
    question: 'Delete the watchlist “My favourite coins”? This can’t be undone.',
    long: 'Market cap is the price of one unit times the number of units in circulation and shows the rank of a coin. ',
    yes: 'Delete',
    yesLong: 'Yes, delete it now and for ever',
    no: 'Cancel',
    hub: 'Read the whole conversation in the hub.',
    report: 'Report comment',
    gallery: 'Gallery',
    camera: 'Camera',
  },
};

/**
 * Each string is at once the label of a button, its key and the value that opens a sheet. A new
 * example needs an entry here and a sheet that compares against it.
 */
const examples = [
  'delete',
  'delete with picture',
  'slow request',
  'text',
  'long text',
  'confirm',
  'confirm equal',
  'confirm destructive',
  'form',
  'action',
  'red action',
  'modal',
  'closed for nobody',
  'picture',
  'picture with delete',
  'locks in 2 seconds',
] as const;

/**
 * Derived from the list, so a sheet that compares against a misspelt name does not compile.
 */
type Example = (typeof examples)[number];

export const Page = () => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  // Undefined means that nothing is open. One value instead of a flag per sheet means that two
  // examples cannot be open together.
  const [open, setOpen] = useState<Example>();
  const [fetching, setFetching] = useState(false);
  const [log, setLog] = useState<string[]>([]);
  // Kept on the page rather than in the form, so the text can be given back as the initial value
  // when the form is opened again.
  const [typed, setTyped] = useState('');
  const text = texts[language];

  // Puts the newest line first and keeps five, so a sixth drops the oldest. The update works from
  // the previous lines, not from the log of this render, so two notes in a row are both kept, even
  // from a callback made earlier.
  const note = (line: string) => setLog((lines) => [line, ...lines].slice(0, 5));
  // The shared way to close: whichever example is open, clearing the state hides it.
  const onCancel = () => {
    note('closed');
    setOpen(undefined);
  };
  // Only logs. The open example does not change here, unlike with the slow request, which closes
  // its sheet itself.
  const onConfirm = () => note('confirmed');
  // Stands in for a request of two seconds. The sheet stays visible with fetching set during the
  // wait, and fetching is cleared before the sheet closes, so the next opening starts idle.
  const sendSlowly = async () => {
    note('request sent');
    setFetching(true);
    await new Promise((resolve) => setTimeout(resolve, 2000));
    setFetching(false);
    setOpen(undefined);
  };
  // Spread first into the sheets, so that a prop written after it wins: the slow request puts its
  // own onConfirm in place of this one, and the picture example a longer confirm title.
  const buttons = { cancelTitle: text.no, confirmTitle: text.yes, onCancel, onConfirm };
  const paragraph = (
    <Text style={{ color: color.COLOR_TEXT_300, textAlign: 'center', lineHeight: 25 }}>{text.hub}</Text>
  );

  // The sheets stay in the tree and only their visibility changes, which lets them react to being
  // shown and hidden. 'closed for nobody' gets disableClose and no onClose, so the row inside it,
  // which calls onCancel, is the way out. The image picker serves two examples that differ only in
  // the delete option.
  return (
    <View style={{ flex: 1 }}>
      <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
        {examples.map((name) => (
          <Row
            key={name}
            onPress={() => {
              setOpen(name);
              // Calls closeOpenLayers from a timer, so the sheet is up when the call comes from
              // outside it, without a press on one of its buttons. The example borrows the first
              // delete sheet for this.
              if (name === 'locks in 2 seconds') setTimeout(closeOpenLayers, 2000);
            }}
          >
            {name}
          </Row>
        ))}
        <Text style={{ color: color.COLOR_TEXT_200 }}>{log.join(' · ')}</Text>
      </ScrollView>

      <DeleteModeSheet
        {...buttons}
        isVisible={open === 'delete' || open === 'locks in 2 seconds'}
        title={text.title}
        description={text.question}
      />
      <DeleteModeSheet
        {...buttons}
        isVisible={open === 'delete with picture'}
        title={value.signout}
        description={value.exit_desc}
        renderIcon={<Icons.Signout width={160} height={160} />}
        confirmTitle={text.yesLong}
      />
      <DeleteModeSheet
        {...buttons}
        isVisible={open === 'slow request'}
        title={text.title}
        description={text.question}
        onConfirm={sendSlowly}
        fetching={fetching}
      />
      <TextModeSheet isVisible={open === 'text'} title={text.title} description={text.long} onCancel={onCancel} />
      <TextModeSheet
        isVisible={open === 'long text'}
        title={text.title}
        description={text.long.repeat(20)}
        onCancel={onCancel}
      />
      <ConfirmModeSheet {...buttons} isVisible={open === 'confirm'} title={text.title} customDescription={paragraph} />
      <ConfirmModeSheet
        {...buttons}
        isVisible={open === 'confirm equal'}
        customDescription={paragraph}
        stateBtns="equal"
      />
      <ConfirmModeSheet
        {...buttons}
        isVisible={open === 'confirm destructive'}
        customDescription={paragraph}
        stateBtns="confirmBtnBig"
        destructive
      />
      <ConfirmModeSheet
        {...buttons}
        isVisible={open === 'form'}
        title={value.edit_profile}
        confirmCodeForm={
          <>
            <FormInput title="name" initialValue={typed} onChangeText={setTyped} />
            <DatePicker onChangeDate={(date) => note(date)} />
          </>
        }
      />
      <SortingModeSheet
        {...buttons}
        isVisible={open === 'action'}
        title={text.title}
        customDescription={paragraph}
        confirmTitle={value.confirm}
      />
      <SortingModeSheet {...buttons} isVisible={open === 'red action'} confirmTitle={text.report} btnBgRed />

      <CenterModal visible={open === 'modal'} onClose={onCancel}>
        <Card>{text.question}</Card>
      </CenterModal>
      <CenterModal visible={open === 'closed for nobody'} disableClose>
        <Card>{text.question}</Card>
        <Row onPress={onCancel}>{text.no}</Row>
      </CenterModal>
      <ImagePickerModal
        isVisible={open === 'picture' || open === 'picture with delete'}
        onClose={onCancel}
        title={value.choose_picture}
        options={[
          { icon: <Icons.Gallery width={30} height={30} />, title: text.gallery },
          { icon: <Icons.Camera width={30} height={30} />, title: text.camera },
        ]}
        onSelect={(index) => note(`option ${index}`)}
        delete={open === 'picture with delete'}
        onDelete={() => note('deleted')}
      />
    </View>
  );
};

/**
 * Declared after Page, which works because Page reads the name only when it renders, and by then
 * the whole module has been evaluated. It serves both as a button of the list and as the closing
 * row inside a modal.
 */
const Row = ({ onPress, children }: { onPress: () => void; children: string }) => {
  const { color } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={{
        minHeight: 44,
        justifyContent: 'center',
        paddingHorizontal: 16,
        backgroundColor: color.COLOR_SURFACE_200,
      }}
    >
      <Text style={{ color: color.COLOR_TEXT_400 }}>{children}</Text>
    </Pressable>
  );
};

/**
 * Gives the centre modals a visible surface with the theme's background. The children are placed
 * inside a Text, so plain strings can be passed directly.
 */
const Card = ({ children }: { children: ReactNode }) => {
  const { color } = useTheme();
  return (
    <View style={{ margin: 24, padding: 24, borderRadius: 16, backgroundColor: color.COLOR_SURFACE_100 }}>
      <Text style={{ color: color.COLOR_TEXT_400, textAlign: 'center', lineHeight: 25 }}>{children}</Text>
    </View>
  );
};
