/*
 * Draws a single row with two faces: a quiet question beside something to press, or a ticked note
 * once a call has been asked for. It keeps no state: the parent's flag picks the face, and a press
 * does no more than call the parent back, so the row changes when the parent passes the flag anew.
 */
import type { ReactNode } from 'react';
import Check from 'lucide-react-native/icons/check';
import PhoneCall from 'lucide-react-native/icons/phone-call';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { CALLBACK_REQUESTED_MSG, GET_A_CALLBACK, NEED_HELP } = SELLER_CONSTANTS;

interface CallbackCtaRowProps {
  isCallbackRequested: boolean;
  /**
   * Reached only while isCallbackRequested is false; afterwards the press area is no longer drawn,
   * so no second request can start here.
   */
  onPress: () => void;
  text?: string;
  /** In place of the telephone. */
  image?: ReactNode;
  /**
   * Centres the row and takes the underline off the text. Without it the row stands to the right.
   * The note after a request is centred either way.
   */
  isCentered?: boolean;
  /** A line stands above it. */
  isSeparated?: boolean;
  /**
   * Tints the text and the default telephone, whose default value reads it, so color has to be
   * destructured before image. An image from the parent keeps its own colour.
   */
  color?: string;
}

/** Offers a call to who doesn’t get on, or says that it has been asked for. */
export const CallbackCtaRow = ({
  isCallbackRequested,
  onPress,
  text = GET_A_CALLBACK,
  isCentered = false,
  isSeparated = true,
  color = ROLES.light.text,
  image = <PhoneCall color={color} size={14} />,
}: CallbackCtaRowProps) => (
  <View style={[styles.box, isSeparated && styles.separated]}>
    {isCallbackRequested ? (
      <View style={[styles.row, styles.centred]}>
        <View style={styles.badge}>
          <Check color={ROLES.light.quiet} size={10} />
        </View>
        <RoleText kind="note" tone="quiet">
          {CALLBACK_REQUESTED_MSG}
        </RoleText>
      </View>
    ) : (
      <View style={[styles.row, isCentered ? styles.centred : styles.right]}>
        <RoleText kind="note" tone="quiet">
          {NEED_HELP}
        </RoleText>
        <PressArea hitSlop={12} onPress={onPress} style={styles.action} testID="getCallback">
          {image}
          <RoleText kind="note" style={[{ color }, !isCentered && styles.underlined]}>
            {text}
          </RoleText>
        </PressArea>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { paddingVertical: 10 },
  separated: { borderTopWidth: 1, borderTopColor: ROLES.light.line },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  centred: { justifyContent: 'center' },
  right: { justifyContent: 'flex-end' },
  badge: { padding: 2, borderWidth: 1, borderRadius: 8, borderColor: ROLES.light.quiet },
  action: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  underlined: { textDecorationLine: 'underline' },
});
