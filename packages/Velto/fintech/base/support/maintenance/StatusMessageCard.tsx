/*
 * Draws a centred card with an icon, a heading, a quiet text and one or two buttons. It keeps no
 * state: the caller passes the words and the handlers, and the card's background follows the roles
 * of the surrounding look. The names of the texts and of the handlers cross over, so check which
 * button a prop belongs to before wiring it.
 */
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { SUPPORT_IMAGES } from '../SUPPORT_IMAGES';

interface StatusMessageCardProps {
  /**
   * The gear stands in when none is given.
   */
  icon?: KitImageSource;
  primaryText?: string;
  secondaryText?: string;
  /** Of the main button, which calls `onPressPrimary`. */
  secondaryButtonText: string;
  onPressPrimary: () => void;
  /**
   * Only this flag brings up the plain button. Passing `primaryButtonText` or `onPressSecondary`
   * without it changes nothing on the card.
   */
  showSecondaryButton?: boolean;
  /** Of the plain button before it, which calls `onPressSecondary`. */
  primaryButtonText?: string;
  /**
   * May be left out: a press then calls a shared empty method.
   */
  onPressSecondary?: () => void;
}

/** Tells why a page isn't there, and what can be done about it. */
export const StatusMessageCard = ({
  icon = SUPPORT_IMAGES.gearIcon,
  primaryText,
  secondaryText,
  secondaryButtonText,
  onPressPrimary,
  showSecondaryButton = false,
  primaryButtonText,
  onPressSecondary = EMPTY_STATE.METHOD,
}: StatusMessageCardProps) => {
  const { card } = useRoles();
  return (
    <View style={[styles.card, { backgroundColor: card }]}>
      <KitImage source={icon} style={styles.icon} />
      <RoleText kind="heading" style={styles.centred}>
        {primaryText}
      </RoleText>
      <RoleText style={styles.centred} tone="quiet">
        {secondaryText}
      </RoleText>
      {showSecondaryButton && (
        <PressArea onPress={onPressSecondary} style={styles.plain}>
          <RoleText tone="accent">{primaryButtonText}</RoleText>
        </PressArea>
      )}
      <PrimaryButton onPress={onPressPrimary} style={styles.main} title={secondaryButtonText} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', rowGap: 8, padding: 24, borderRadius: 16 },
  icon: { alignSelf: 'center', width: 64, height: 64, marginBottom: 8 },
  centred: { textAlign: 'center' },
  plain: { alignItems: 'center', paddingVertical: 12 },
  main: { marginTop: 12 },
});
