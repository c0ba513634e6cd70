import { BottomSheetView } from '@gorhom/bottom-sheet';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { SheetActions } from '@/ui/sheets/SheetActions';
import { type SheetHandle, SheetModal } from '@/ui/sheets/SheetModal';
import { SheetText } from '@/ui/sheets/SheetText';
import { useSheetBottomPadding } from '@/ui/sheets/useSheetBottomPadding';
import { Text } from '@/ui/text/Text';

type Props = {
  isVisible: boolean;
  title: string;
  description: string;
  cancelTitle: string;
  confirmTitle: string;
  /** Called once the sheet has closed, whatever closed it. */
  onCancel: () => void;
  onConfirm: () => unknown;
  /** Drawn beside the title. */
  renderIcon?: ReactNode;
  /** Confirming removes the coin. */
  bookmarked: boolean;
  pending: boolean;
};

/** Asks whether a coin is to be added to the bookmarks or removed from them. */
export const WatchlistSheet = ({
  isVisible,
  title,
  description,
  cancelTitle,
  confirmTitle,
  onCancel,
  onConfirm,
  renderIcon,
  bookmarked,
  pending,
}: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  const sheet = useRef<SheetHandle>(null);
  const paddingBottom = useSheetBottomPadding(10);
  return (
    <SheetModal ref={sheet} isVisible={isVisible} onDismiss={onCancel}>
      <BottomSheetView style={[styles.content, { paddingBottom }]}>
        <View style={[styles.header, direction.row]}>
          {renderIcon ? <View style={styles.icon}>{renderIcon}</View> : null}
          <Text size={16} numberOfLines={1} accessibilityRole="header" style={{ color: color.COLOR_TEXT_500 }}>
            {title}
          </Text>
        </View>
        <View style={[styles.divider, { backgroundColor: color.PRIMARY_BORDER_COLOR }]} />
        <SheetText>{description}</SheetText>
        <Icons.WatchlistAdded width={160} height={160} />
        <SheetActions
          leaveTitle={cancelTitle}
          onLeave={() => sheet.current?.dismiss()}
          action={{ title: confirmTitle, onPress: onConfirm, fetching: pending, destructive: bookmarked }}
        />
      </BottomSheetView>
    </SheetModal>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingTop: 10 },
  header: { alignSelf: 'stretch', height: 30, alignItems: 'center', gap: 8 },
  icon: { width: 30, height: 30, borderRadius: 15, overflow: 'hidden' },
  divider: { alignSelf: 'stretch', height: 1 },
});
