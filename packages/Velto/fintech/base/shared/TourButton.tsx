/*
 * Draws a button that opens a home's virtual tour in the suite's web view. The address comes from
 * the listing itself, and without one nothing is drawn, so an owner can place the button without
 * checking first. It takes its colours from the roles of the theme.
 */
import Rotate3d from 'lucide-react-native/icons/rotate-3d';
import { StyleSheet } from 'react-native';
import { CARD_TEXTS } from '@tavreno/common/domain/listings/card/cardTexts';
import type { Listing } from '@tavreno/common/domain/listings/listingFields';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { useSuiteNavigation } from './useSuiteNavigation';

/** Leads through a home in 3D. Nothing for one that has no tour. */
export const TourButton = ({ home }: { home: Listing }) => {
  const { accent, tint } = useRoles();
  const navigation = useSuiteNavigation();
  // textOf makes text of the listing's field, so that one check for emptiness is enough below.
  const url = textOf(home.virtualTourUrl);
  // Both hooks have already run here, so a home that gains or loses its tour doesn't change their
  // order.
  if (!url) return null;
  return (
    <PressArea
      accessibilityRole="link"
      debounceTime={1000}
      onPress={() => navigation.navigate('IN_APP_WEB_VIEW', { url })}
      style={[styles.button, { backgroundColor: tint }]}
      testID="virtualTour"
    >
      <Rotate3d color={accent} size={20} />
      <RoleText style={styles.text} tone="accent">
        {CARD_TEXTS.THREE_D_PROP}
      </RoleText>
    </PressArea>
  );
};

/**
 * The height is a minimum, so larger text can make the button grow beyond 44.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 8,
  },
  text: { fontFamily: FONTS.appFontMedium },
});
