import { StyleSheet, View } from 'react-native';
import { BackButton } from '@tavreno/common/ui/buttons/BackButton';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { CONNECTING_RIGHT_BUYER, JUST_ONE_STEP_AWAY, YOU_ARE } = SELLER_CONSTANTS;

/** Says what a login is good for, at the head of its sheet. */
export const OwnerOneStepAwayHeader = ({ onClose }: { onClose: () => void }) => (
  <Gradient
    colors={[COLORS.darkPurple, COLORS.midnightPurple]}
    end={{ x: 0.1, y: 0.4 }}
    locations={[0, 0.7792]}
    start={{ x: 0.1, y: 0 }}
    style={styles.panel}
  >
    <View style={styles.bar}>
      <KitImage
        accessibilityLabel="Tavreno"
        resizeMode="contain"
        source={COMMON_ICONS.tavrenoLogo}
        style={styles.logo}
      />
      <BackButton
        accessibilityLabel="Close"
        iconImage={COMMON_ICONS.closeWhite}
        onPress={onClose}
        testID="ownerLoginClose"
      />
    </View>
    <BaseText accessibilityRole="header" look={styles.text}>
      {`${YOU_ARE} `}
      <BaseText look={styles.strong}>{JUST_ONE_STEP_AWAY}</BaseText>
      {` ${CONNECTING_RIGHT_BUYER}`}
    </BaseText>
  </Gradient>
);

const styles = StyleSheet.create({
  panel: { rowGap: 10, paddingHorizontal: 16, paddingBottom: 16 },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  logo: { width: scale(88), height: scale(24) },
  text: { ...TEXT_STYLES.heading, ...FONTS.getFontStyle('400'), color: COLORS.white },
  strong: FONTS.getFontStyle('bold'),
});
