import { type ComponentType } from 'react';
import { Switch as BrowserSwitch, type SwitchProps } from 'react-native';

const ColoredSwitch = BrowserSwitch as ComponentType<SwitchProps & { activeThumbColor?: SwitchProps['thumbColor'] }>;

/** The browser's switch takes the colour of its thumb under another name while it is on. */
export const Switch = (props: SwitchProps) => <ColoredSwitch {...props} activeThumbColor={props.thumbColor} />;
