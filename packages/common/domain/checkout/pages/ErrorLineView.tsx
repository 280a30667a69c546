import { StyleSheet } from 'react-native';
import { BaseText } from '../../../ui/text/BaseText';
import { TEXT_STYLES } from '../../../ui/theme/roles';
import { checkoutColors } from './checkoutLook';

/** Says what is missing in the part of a page above it. */
export const ErrorLineView = ({ title = '' }: { title?: string }) => (
  <BaseText aria-live="polite" look={[TEXT_STYLES.note, styles.line]} role="alert">
    {title}
  </BaseText>
);

const styles = StyleSheet.create({ line: { marginTop: 10, color: checkoutColors.alizarinCrimson } });
