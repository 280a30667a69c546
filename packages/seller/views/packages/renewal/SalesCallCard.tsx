/*
 * Lays out an icon beside a title, a text and a button, as the common look of the callback offer
 * and the renewal banner. It has no state and knows nothing of requests: whatever a press does
 * comes from the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface SalesCallCardProps {
  icon: ReactNode;
  title: string;
  text: string;
  buttonTitle: string;
  onPress: () => void;
  /**
   * Applied after the card's own style and so wins over it; the renewal banner sets its border and
   * background this way.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Marks the card, and with "Button" added the button: "packageRenewal" gives
   * "packageRenewalButton".
   */
  testID: string;
}

/** Offers a seller that somebody calls them. */
export const SalesCallCard = ({
  icon,
  title,
  text,
  buttonTitle,
  onPress,
  style,
  testID,
}: SalesCallCardProps) => (
  <View style={[styles.card, style]} testID={testID}>
    {icon}
    <View style={styles.texts}>
      <RoleText kind="heading">{title}</RoleText>
      <RoleText kind="note" style={styles.text}>
        {text}
      </RoleText>
      <ActionButton
        backgroundColor={ROLES.light.accent}
        containerStyle={styles.button}
        onPress={onPress}
        testID={`${testID}Button`}
        title={buttonTitle}
        titleColor={ROLES.light.card}
      />
    </View>
  </View>
);

/**
 * The border is there even when transparent, so a caller that colours it doesn't shift the
 * content.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    columnGap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 10,
    backgroundColor: ROLES.light.card,
  },
  texts: { flex: 1, rowGap: 4 },
  text: { opacity: 0.8 },
  button: { alignSelf: 'flex-start', height: 40, marginTop: 8, paddingHorizontal: 16 },
});
