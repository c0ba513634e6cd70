/*
 * Shows text fields in their variants: plain, hidden with an error, read-only, multiline, growing
 * with its text, and a date picker. The four FormInput samples share one set of props and one
 * name, whereas the description and the date have their own state.
 */
import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { AutoHeightInput } from '@/features/hub/composer/components/AutoHeightInput';
import { Icons } from '@/ui/icons/Icons';
import { DatePicker } from '@/ui/inputs/DatePicker';
import { FormInput } from '@/ui/inputs/FormInput';
import { Text } from '@/ui/text/Text';

import { Section } from './Section';

export const FormInputs = () => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const [name, setName] = useState('');
  // Its length sets the minimum handed to the input: 150 while the text has fewer than 150
  // characters, and 0 from the 150th on. At 149 the requirement still stands.
  const [description, setDescription] = useState('');
  // Holds what the picker last reported. An invalid date resets it to an empty string, so an
  // earlier valid date does not linger in the line below.
  const [date, setDate] = useState('');
  // Spread first into each field, so props written after it win; that is how the read-only sample
  // replaces initialValue with its long text. Since onChangeText is shared, typing in one editable
  // field updates the name that the others receive.
  const field = { backgroundColor: color.COLOR_SURFACE_200, onChangeText: setName, initialValue: name };
  // Passed as a function, not an element, so a field can call it wherever it places an icon.
  const icon = () => <Icons.Password width={20} height={20} fill={color.PRIMARY_COLOR_ICON} />;
  return (
    <Section title="Form fields">
      <FormInput {...field} title={value.mobile_or_email} placeholder={value.inEnlish} renderIcon={icon} />
      <FormInput {...field} title={value.mobile_or_email} secureTextEntry renderIcon={icon} error={value.fill_field} />
      <FormInput
        {...field}
        type="comment"
        editable={false}
        initialValue="یک متن بلند که در یک خط جا نمی‌شود و نباید چیزی را بشکند"
        renderIcon3={icon}
        iconSize={20}
      />
      <FormInput
        {...field}
        type="comment"
        multiline
        placeholder={value.send_comment}
        renderIcon3={icon}
        renderIcon={icon}
        style={{ height: 130 }}
      />
      <AutoHeightInput
        value={description}
        onTextChange={setDescription}
        placeholder={value.desc}
        minCharacter={description.length < 150 ? 150 : 0}
      />
      <DatePicker currentDate="" onChangeDate={setDate} onInvalidDate={() => setDate('')} disableFutureDate />
      <Text size={12} style={{ color: color.COLOR_TEXT_200 }}>
        sent: {date}
      </Text>
    </Section>
  );
};
