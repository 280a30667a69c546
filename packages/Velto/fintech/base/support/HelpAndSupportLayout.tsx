/*
 * Wraps the shared Screen in a fixed dark look with a header of its own: a picture at the bottom
 * right, the heading and a short line beside it. Whether navigation is passed decides two things
 * at once, the back button and the height of the header. Other props go on to Screen, so a caller
 * sets content, styles and test id as it would there.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { ResourceIds } from '@tavreno/common/shared/constants/ResourceIds';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { SUPPORT_IMAGES } from './SUPPORT_IMAGES';

/**
 * The omitted props are those that this layout decides itself or that its own header replaces.
 * Since dark and header are also written after the spread, they win over anything that slips
 * through it.
 */
interface HelpAndSupportLayoutProps extends Omit<
  ComponentProps<typeof Screen>,
  'dark' | 'header' | 'headerRight' | 'headerStyle' | 'title'
> {
  /** Without one there is no way back, as in a tab. */
  navigation?: Parameters<typeof backPress>[0];
  /** The test id of the way back. */
  backIconId?: string;
}

/** The page of help: its picture and heading, with the content below. */
export const HelpAndSupportLayout = ({
  navigation,
  backIconId = ResourceIds.helpAndSupportBackClicked,
  ...screen
}: HelpAndSupportLayoutProps) => (
  <Screen
    {...screen}
    dark
    header={
      <View style={[styles.header, !navigation && styles.inTab]}>
        <KitImage resizeMode="cover" source={SUPPORT_IMAGES.hsBgImage} style={styles.picture} />
        {navigation && (
          <HeaderBackButton
            color={COLORS.white}
            onPress={() => backPress(navigation)}
            resourceID={backIconId}
            style={styles.back}
          />
        )}
        <RoleText kind="title">{payRentStrings.helpAndSupport}</RoleText>
        <RoleText style={styles.subheading} tone="quiet">
          {payRentStrings.getAllYourIssuesResolvedHere}
        </RoleText>
      </View>
    }
  />
);

/**
 * Header and picture share this height. In a tab the header is 90 high and the picture stays at
 * 130, held to the bottom, so its upper 40 are cut off by the hidden overflow.
 */
const HEIGHT = 130;

const styles = StyleSheet.create({
  header: { justifyContent: 'flex-end', height: HEIGHT, paddingHorizontal: 24, paddingBottom: 16 },
  // The tabs have a header of their own above it.
  inTab: { height: 90, paddingBottom: 12, overflow: 'hidden' },
  picture: { position: 'absolute', bottom: 0, right: 0, width: WINDOW_WIDTH / 2, height: HEIGHT },
  back: { position: 'absolute', top: 14, left: 0 },
  // Beside the picture.
  subheading: { width: '52%' },
});
