import { NavigationBar as Bar } from 'expo-navigation-bar';

/** The colour of Android's own buttons under the page. The latest one that is mounted counts. */
export const NavigationBar = ({ buttons }: { buttons: 'light' | 'dark' }) => <Bar style={buttons} />;
