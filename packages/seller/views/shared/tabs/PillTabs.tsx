/*
 * Draws a row of pills of which one is chosen, and tells the caller the index of a newly chosen
 * one. The choice lives in the component's own state, which starts from `initialIndex`. A press
 * and a later change of that prop take the same path through `press`, so both are refused alike
 * when blocked and both reach `onTabPress`. Light and dark grounds differ only in styles.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';

export interface PillTab {
  readonly title: string;
  readonly key: string;
  readonly isNew?: boolean;
  readonly propertyCategoryType?: { readonly id: string };
}

export const CATEGORY_PILLS: readonly PillTab[] = [
  {
    title: 'Residential',
    isNew: false,
    key: 'Residential-Tab-Leads-Seller',
    propertyCategoryType: PROPERTY_CATEGORY_TYPES.RESIDENTIAL,
  },
  {
    title: 'Commercial',
    isNew: true,
    key: 'Commercial-Tab-Leads-Seller',
    propertyCategoryType: PROPERTY_CATEGORY_TYPES.COMMERCIAL,
  },
];

interface PillProps {
  title: string;
  onPress: () => void;
  isActive?: boolean;
  darkBg?: boolean;
}

export const Pill = ({ title, onPress, isActive = false, darkBg = false }: PillProps) => (
  <PressArea
    accessibilityRole="tab"
    accessibilityState={{ selected: isActive }}
    onPress={onPress}
    style={[styles.pill, isActive && (darkBg ? styles.chosenOnDark : styles.chosen)]}
    testID={`pill-${title}`}
  >
    <BaseText look={[styles.title, (isActive || darkBg) && styles.light]}>{title}</BaseText>
  </PressArea>
);

interface PillTabsProps {
  tabContents?: readonly PillTab[];
  /**
   * Gets the place in `tabContents`, not the key, so the caller must look it up in the same order.
   */
  onTabPress: (index: number) => void;
  initialIndex?: number;
  darkBg?: boolean;
  /** Nothing changes the choice. */
  blockedToggle?: boolean;
}

/** Chooses one of two or three, residential or commercial by default. */
export const PillTabs = ({
  tabContents = CATEGORY_PILLS,
  onTabPress,
  initialIndex = 0,
  darkBg = false,
  blockedToggle = false,
}: PillTabsProps) => {
  const [selected, setSelected] = useState(initialIndex);
  const press = (index: number): void => {
    // Without the first check, a press on the chosen pill would be told again. Blocked pills still
    // take the press, but it ends here.
    if (index === selected || blockedToggle) return;
    setSelected(index);
    onTabPress(index);
  };
  // Whoever shows it may move the choice, and hears of it as of a press.
  const followed = useRef(initialIndex);
  // Runs after every render, so `press` sees the current choice and props. The ref makes all runs
  // but those after a changed prop end at once.
  useEffect(() => {
    if (followed.current === initialIndex) return;
    // Noted before the press, so that one change is handled once. Say the prop goes from 0 to 1:
    // the ref becomes 1, and `press(1)` chooses and tells. If the user had chosen 1 already and
    // the caller only hands it back, `press` returns without telling.
    followed.current = initialIndex;
    press(initialIndex);
  });
  return (
    <View accessibilityRole="tablist" style={[styles.ground, darkBg && styles.dark]}>
      <View style={[styles.track, darkBg && styles.darkTrack]}>
        {tabContents.map(({ title, key }, index) => (
          <Pill
            key={key}
            darkBg={darkBg}
            isActive={index === selected}
            onPress={() => press(index)}
            title={title}
          />
        ))}
      </View>
    </View>
  );
};

/**
 * The radii are half the heights, which rounds the ends fully: 17 for a pill of 34, and 20 for the
 * track, which is 34 and twice 3 of padding.
 */
const styles = StyleSheet.create({
  ground: {
    minHeight: 62,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: ROLES.light.card,
  },
  dark: { backgroundColor: COLORS.black },
  track: { flexDirection: 'row', padding: 3, borderRadius: 20, backgroundColor: ROLES.light.inset },
  darkTrack: { borderWidth: 1, borderColor: 'rgba(255, 255, 255, 0.3)', backgroundColor: 'transparent' },
  pill: {
    flex: 1,
    minHeight: 34,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 17,
  },
  chosen: { backgroundColor: ROLES.light.accent },
  chosenOnDark: { backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  title: {
    fontFamily: FONTS.appFontMedium,
    fontSize: 14,
    lineHeight: 18,
    textAlign: 'center',
    color: ROLES.light.quiet,
  },
  light: { color: COLORS.white },
});
