/*
 * Shows two bouncing lines under each other: a greeting in one colour and the configured entry
 * text in a gradient.
 */
import { StyleSheet, View } from 'react-native';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useFirstName } from '../../planPage/header/headerContent';
import type { GameConfig } from '../../state/buyerTypes';
import { BouncingText } from './BouncingText';

/**
 * At its lowest a word is 20 points down, so the gap of 26 between the lines still leaves 6 free.
 */
const SWING = {
  displacement: 20,
  duration: 1300,
  look: { fontFamily: FONTS.appFontMedium, fontSize: 18, lineHeight: 22 },
};
const { orange_light76: GOLD, bluish_purplec8: LILAC } = VELTO_COLORS;

/** Welcomes the player. */
export const GameGreeting = ({ configData }: { configData: Partial<GameConfig> }) => {
  // Without a name the line falls back to a plain "Hi!".
  const name = useFirstName();
  return (
    <View style={styles.greeting}>
      <BouncingText {...SWING} color={GOLD} delay={150} text={name ? `Hi ${name}!` : 'Hi!'} />
      <BouncingText {...SWING} color={[GOLD, LILAC]} delay={100} text={configData.gameEntryText ?? ''} />
    </View>
  );
};

// The lines sink by nearly their own height.
const styles = StyleSheet.create({ greeting: { gap: 26, paddingHorizontal: 24, paddingBottom: 24 } });
