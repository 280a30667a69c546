/*
 * Draws a pressable row of an arrows icon and a label that runs switchToHomeSearch. The icon takes
 * its colour as a prop and the text as a style, so the colour is pulled out of contentStyle once
 * and given to both.
 */
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import { useEffect } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { stopTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { switchToHomeSearch } from '../../shared/switchToHomeSearch';

interface SwitchToHomeSearchButtonProps {
  containerStyle?: StyleProp<ViewStyle>;
  /** Tints icon and text. */
  contentStyle?: StyleProp<TextStyle>;
}

/** Leads to the part of the app in which people look for a home. */
export const SwitchToHomeSearchButton = ({ containerStyle, contentStyle }: SwitchToHomeSearchButtonProps) => {
  // With no dependencies this runs once per mount, after the first commit, so the trace of the
  // home tab ends when the button is there and later renders leave it alone.
  useEffect(() => stopTrace(TraceKeys.SELLER_HOME_TAB, { action: 'load' }), []);
  // flatten merges nested styles with the later ones winning, and gives undefined for a missing
  // style, hence the empty object. With [{ color: 'red' }, { color: 'blue' }] icon and text are
  // both blue; with no colour both take the accent.
  const { color = ROLES.light.accent } = StyleSheet.flatten(contentStyle) ?? {};
  return (
    <PressArea
      onPress={switchToHomeSearch}
      style={[styles.button, containerStyle]}
      testID="switchToHomeSearch"
    >
      <ArrowLeftRight color={color as string} size={18} />
      <BaseText look={[styles.text, { color }, contentStyle]} maxFontSizeMultiplier={1.2}>
        {SELLER_CONSTANTS.SWITCH_TO_HOME_SEARCH}
      </BaseText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 10,
    height: scale(48),
    borderRadius: 10,
    backgroundColor: ROLES.light.tint,
  },
  text: { ...TEXT_STYLES.body, fontFamily: TEXT_STYLES.heading.fontFamily },
});
