/*
 * Draws the head of a service page in two forms: whole, with subtitle and two actions under the
 * title, or shrunk to the title beside the close cross. The parent picks the form through
 * changeTitlePosition, and StepCardStack reports a number of that kind as its steps move on. The
 * title glides between its two places, while the rest is simply mounted or removed.
 */
import type { ReactNode } from 'react';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { useEase } from '@tavreno/common/ui/fields/parts/useEase';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { HIStrings } from './HIStrings';

interface ServiceLandingHeaderProps {
  title: string;
  subTitle: string;
  /** 0 with all of the header in sight, 1 with its title alone beside the cross. */
  changeTitlePosition: number;
  openHIW: () => void;
  openFAQ: () => void;
  onClosePress: () => void;
}

interface HeaderActionProps {
  icon: ReactNode;
  caption: string;
  onPress: () => void;
  testID: string;
}

/**
 * The caption takes what room the icon and the chevron leave, and is cut to one line. The button
 * itself may shrink below its 144 so that two fit side by side on a narrow screen.
 */
const HeaderAction = ({ icon, caption, onPress, testID }: HeaderActionProps) => (
  <PressArea onPress={onPress} style={styles.action} testID={testID}>
    {icon}
    <RoleText kind="note" numberOfLines={1} style={styles.caption}>
      {caption}
    </RoleText>
    <ChevronRight color={COLORS.white} size={16} />
  </PressArea>
);

/** The head of a service's page: what it is, and what else there is to know. */
export const ServiceLandingHeader = ({
  title,
  subTitle,
  changeTitlePosition,
  openHIW,
  openFAQ,
  onClosePress,
}: ServiceLandingHeaderProps) => {
  const ease = useEase();
  // Only exactly 0 counts as whole; a value in between, such as 0.5, already gives the shrunk
  // form.
  const isWhole = changeTitlePosition === 0;
  // A transform moves the title without changing the layout. Its slot runs from 11 to 39; moved
  // down by 44 it is seen from 55 to 83, and the rest starts at 39 + 50 = 89, just below it.
  // Changing the 44, the height or the margin means checking the others.
  return (
    <View style={styles.header}>
      <PressArea
        accessibilityLabel="Close"
        hitSlop={12}
        onPress={onClosePress}
        style={styles.close}
        testID="service_close"
      >
        <X color={COLORS.white} size={22} />
      </PressArea>
      <Animated.View
        style={[
          styles.title,
          {
            transform: [{ translateX: isWhole ? 0 : 40 }, { translateY: isWhole ? 44 : 0 }],
            ...ease('transform'),
          },
        ]}
      >
        <RoleText kind="title" numberOfLines={1} style={styles.white}>
          {title}
        </RoleText>
      </Animated.View>
      {isWhole && (
        <View style={styles.rest}>
          <RoleText style={styles.subTitle}>{subTitle}</RoleText>
          <RoleText kind="note" style={styles.others}>
            {HIStrings.HI_OTHER_ACTION}
          </RoleText>
          <View style={styles.actions}>
            <HeaderAction
              caption={HIStrings.HOW_IT_WORKS}
              icon={<Lightbulb color={COLORS.white} size={22} />}
              onPress={openHIW}
              testID="service_how_it_works"
            />
            <HeaderAction
              caption={HIStrings.HI_FAQ_TEXT}
              icon={<CircleQuestionMark color={COLORS.white} size={22} />}
              onPress={openFAQ}
              testID="service_faq"
            />
          </View>
        </View>
      )}
    </View>
  );
};

/**
 * In the shrunk form the title starts at 20 + 40 = 60, clear of the cross, which begins at 20 and
 * is 22 wide. The zIndex keeps the cross above the title, which comes later in the tree, so it
 * stays pressable.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: 20 },
  close: { position: 'absolute', top: 14, left: 20, zIndex: 1 },
  title: { marginTop: 11, height: 28, alignSelf: 'flex-start' },
  white: { color: COLORS.white },
  rest: { marginTop: 50 },
  subTitle: { width: 223, color: '#ffffffb3' },
  others: { marginTop: 22, marginBottom: 10, color: '#ffffffb3' },
  actions: { flexDirection: 'row', gap: 12 },
  action: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    width: 144,
    height: 40,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: '#ffffff29',
  },
  caption: { flex: 1, color: COLORS.white },
});
