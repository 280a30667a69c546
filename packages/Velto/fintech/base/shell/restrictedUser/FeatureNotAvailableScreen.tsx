import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { SAFE_AREA_EDGES } from '@tavreno/common/shared/constants/layout';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { FocusAwareStatusBar } from '@tavreno/common/ui/headers/FocusAwareStatusBar';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { VELTO_IMAGES } from '../../shared/VELTO_IMAGES';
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
  const isRestricted = useSuiteSelector(getIsRestrictedUser);
  const goBack = onHardwareClick ?? (() => backPress(navigation));
  // A feature that is shown has a back button of its own, unless its owner says otherwise.
  useFocusedBack(isRestricted ? goBack : onHardwareClick);

  if (!isRestricted) return children;
  return (
    <SafeAreaView edges={SAFE_AREA_EDGES.EXCLUDE_BOTTOM_EDGES} style={styles.page}>
      <FocusAwareStatusBar backgroundColor={VELTO_COLORS.white} barStyle="dark-content" />
      <HeaderBackButton color={VELTO_COLORS.black2} onPress={goBack} style={styles.back} />
      <View style={styles.middle}>
        <Notice
          buttonTitle={otherServicesStrings.return}
          onPress={goBack}
          picture={VELTO_IMAGES.notAvailable}
          pictureStyle={styles.picture}
          text={otherServicesStrings.weAreSorry}
          title={otherServicesStrings.thisFeatureIs}
        />
      </View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: VELTO_COLORS.white },
  back: { marginVertical: 16 },
  middle: { flex: 1, justifyContent: 'center', paddingBottom: 72 },
  picture: { width: 200, height: 160 },
});
