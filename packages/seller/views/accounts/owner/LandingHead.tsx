/*
 * Draws the top of the landing page: a bar with back, logo and WhatsApp, and below it the header
 * with its benefits. `landingContentOf` turns the raw `headerData` into those texts, while
 * `headerData` itself decides between them and two placeholder bars. The top bar stands outside
 * that choice, so going back and WhatsApp can be pressed while the data is still empty. Both
 * presses are left to the parent.
 */
import Check from 'lucide-react-native/icons/check';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { StyleSheet, View } from 'react-native';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { BackButton } from '@tavreno/common/ui/buttons/BackButton';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { landingContentOf } from './landingContent';

interface LandingHeadProps {
  /**
   * Empty counts as not here yet: the placeholders stay until the parent passes filled data.
   */
  headerData: AnswerFields;
  onBack: () => void;
  onWhatsApp: () => void;
}

/**
 * Worked out once when the module loads. On a window 360 wide a bar is 300, while the side padding
 * of 16 leaves 328, so it ends 28 before the edge of the content.
 */
const BAR = { width: WINDOW_WIDTH - 60, height: 40 };

/** Why somebody should post their property here. */
export const LandingHead = ({ headerData, onBack, onWhatsApp }: LandingHeadProps) => {
  // Called before the check for emptiness, so it has to cope with empty data. A benefit's text
  // serves as its key, and two equal ones would clash.
  const { header, benefits } = landingContentOf(headerData);
  return (
    <View style={styles.head}>
      <View style={styles.bar}>
        <BackButton iconImage={COMMON_ICONS.backButtonWhite} onPress={onBack} testID="landingBack" />
        <KitImage
          accessibilityLabel="Tavreno"
          resizeMode="contain"
          source={COMMON_ICONS.tavrenoLogo}
          style={styles.logo}
        />
        <PressArea hitSlop={12} onPress={onWhatsApp} style={styles.whatsApp} testID="landingWhatsApp">
          <RoleText kind="note" style={styles.white}>
            Post property via
          </RoleText>
          <MessageCircle
            accessibilityLabel="WhatsApp"
            color={COLORS.white}
            fill={COLORS.darkGreen}
            size={20}
          />
        </PressArea>
      </View>
      {isEmpty(headerData) ? (
        <Stub style={styles.stub}>
          <StubBlock {...BAR} style={styles.faint} />
          <StubBlock {...BAR} style={styles.faint} />
        </Stub>
      ) : (
        <View>
          <RoleText kind="title" style={styles.white}>
            {header}
          </RoleText>
          <View style={styles.line} />
          {benefits.map((benefit) => (
            <View key={benefit} style={styles.benefit}>
              <Check color={COLORS.melt_yellow} size={16} />
              <RoleText style={[styles.white, styles.fill]}>{benefit}</RoleText>
            </View>
          ))}
        </View>
      )}
    </View>
  );
};

/**
 * `marginLeft: 'auto'` takes the free width and pushes WhatsApp to the right end. In `benefit`,
 * `flex-start` keeps the tick at the first line when the text wraps.
 */
const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, paddingBottom: 20 },
  bar: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 56 },
  logo: { width: 88, height: 24 },
  whatsApp: { flexDirection: 'row', alignItems: 'center', columnGap: 6, marginLeft: 'auto' },
  white: { color: COLORS.white },
  stub: { rowGap: 12, paddingVertical: 8 },
  faint: { backgroundColor: COLORS.white10 },
  line: {
    width: 56,
    height: 3,
    marginTop: 6,
    marginBottom: 12,
    borderRadius: 2,
    backgroundColor: COLORS.melt_yellow,
  },
  benefit: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 8, marginBottom: 6 },
  fill: { flex: 1 },
});
