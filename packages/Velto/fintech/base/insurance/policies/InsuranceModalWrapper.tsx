import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';

/** What follows the sheet, such as a route or another sheet, begins in `whenGone`. */
export type CloseSheet = (whenGone?: () => void) => void;

interface InsuranceModalWrapperProps {
  ref?: Ref<{ close: CloseSheet }>;
  children: ReactNode;
  /** Once the sheet is gone, whoever closed it. */
  onClose: () => void;
  visible?: boolean;
}

/** The sheet of all that concerns a policy. */
export const InsuranceModalWrapper = ({
  ref,
  children,
  onClose,
  visible = false,
}: InsuranceModalWrapperProps) => {
  const sheet = useSheet({ isOpen: visible, onClosed: onClose });
  const { close } = sheet;
  useImperativeHandle(ref, () => ({ close: (whenGone) => close('button', whenGone) }), [close]);
  return (
    <Sheet dark sheet={sheet}>
      <View style={styles.content}>{children}</View>
    </Sheet>
  );
};

const styles = StyleSheet.create({ content: { paddingBottom: 24 } });
