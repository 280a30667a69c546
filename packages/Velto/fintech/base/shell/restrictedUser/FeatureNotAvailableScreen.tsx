import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { SAFE_AREA_EDGES } from '@tavreno/common/shared/constants/layout';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { fontType, SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useFocusedBack } from '../../shared/useFocusedBack';
import { VELTO_IMAGES } from '../../shared/VELTO_IMAGES';
import { FocusAwareStatusBar } from '../FocusAwareStatusBar';
import { getIsRestrictedUser } from './veltoCommonReducer';

interface FeatureNotAvailableScreenProps {
  /** The feature, for everybody who may use it. */
  children?: ReactNode;
  /** Takes the place of going back one screen. */
  onHardwareClick?: () => void;
}

/** Stands around a feature, and in its place for a user who may not have it. */
export const FeatureNotAvailableScreen = ({ children, onHardwareClick }: FeatureNotAvailableScreenProps) => {
  const navigation = useNavigation();
  const isRestricted = useSelector(getIsRestrictedUser);
  const goBack = onHardwareClick ?? (() => backPress(navigation));
  // A feature that is shown has a back button of its own, unless its owner says otherwise.
  useFocusedBack(isRestricted ? goBack : onHardwareClick);

  if (!isRestricted) return children;
  return (
    <SafeAreaView edges={SAFE_AREA_EDGES.EXCLUDE_BOTTOM_EDGES} style={styles.page}>
      <FocusAwareStatusBar backgroundColor={VELTO_COLORS.white} barStyle="dark-content" />
      <HeaderBackButton color={VELTO_COLORS.black2} onPress={goBack} style={styles.back} />
      <View style={styles.middle}>
        <KitImage resizeMode="contain" source={VELTO_IMAGES.notAvailable} style={styles.picture} />
        <SimpleText
          accessibilityRole="header"
          fontType={fontType.medium}
          style={styles.title}
          text={otherServicesStrings.thisFeatureIs}
          type={textTypes.mediumLarge}
        />
        <SimpleText style={styles.subtitle} text={otherServicesStrings.weAreSorry} type={textTypes.regular} />
        <ActionButton
          backgroundColor={VELTO_COLORS.purple}
          containerStyle={styles.button}
          onPress={goBack}
          title={otherServicesStrings.return}
        />
      </View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: VELTO_COLORS.white },
  back: { marginVertical: 16 },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingBottom: 72,
  },
  picture: { width: 200, height: 160 },
  title: { marginTop: 24, textAlign: 'center' },
  subtitle: { marginTop: 8, textAlign: 'center', color: VELTO_COLORS.grey3 },
  button: { marginTop: 24, paddingHorizontal: 24 },
});
