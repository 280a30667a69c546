/*
 * Draws the head of the invite page: a purple gradient with two corners cut off, a picture, the
 * way back, and the title and subtitle from `useInvitePage`. The cuts are triangles in the page's
 * own colour, so they follow the theme along with the page below.
 */
import { StyleSheet, View } from 'react-native';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import Svg, { Polygon } from 'react-native-svg';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';
import { REFERAL_SCREEN_TEST_IDS } from './REFERAL_SCREEN_TEST_IDS';
import { useInvitePage } from './useInvitePage';

/**
 * Side lengths of the two corner triangles, used for the drawing area as well as for the points,
 * so that a triangle fills exactly half its square.
 */
const LOW = scale(90);
const HIGH = scale(150);

export const InviteTopSection = () => {
  const navigation = useSuiteNavigation();
  const { page } = useRoles();
  const { title, subtitle } = useInvitePage();
  // The lower triangle covers the bottom left corner, the higher one the top right, and their
  // slanted sides both fall from left to right. Order matters: the picture comes after the
  // triangles and lies over them, and the back button and the texts come after the picture.
  return (
    <Gradient
      colors={['#6d35e8', '#3b1486', '#24105c']}
      end={{ x: 1, y: 1 }}
      start={{ x: 0, y: 0 }}
      style={styles.section}
      testID={REFERAL_SCREEN_TEST_IDS.TOP_SECTION}
    >
      <Svg height={LOW} style={styles.low} width={LOW}>
        <Polygon fill={page} points={`0,0 0,${LOW} ${LOW},${LOW}`} />
      </Svg>
      <Svg height={HIGH} style={styles.high} width={HIGH}>
        <Polygon fill={page} points={`0,0 ${HIGH},0 ${HIGH},${HIGH}`} />
      </Svg>
      <KitImage source={REWARDS_IMAGES.referalBgImage} style={styles.picture} />
      <PressArea
        accessibilityLabel="Back"
        hitSlop={16}
        onPress={() => navigation.goBack()}
        style={styles.back}
        testID="invite_back"
      >
        <ArrowLeft color={COLORS.white} size={scale(20)} />
      </PressArea>
      <View style={styles.texts}>
        <RoleText kind="title" numberOfLines={1} style={styles.white}>
          {title}
        </RoleText>
        <RoleText numberOfLines={2} style={styles.white}>
          {subtitle}
        </RoleText>
      </View>
    </Gradient>
  );
};

/**
 * Triangles and picture are placed absolutely and take no room, so the back button and the texts
 * stack from the top as if alone. `texts` is kept narrow because the picture fills the right side,
 * and `overflow` cuts off what would reach past the section.
 */
const styles = StyleSheet.create({
  section: { width: '100%', height: scale(280), overflow: 'hidden' },
  low: { position: 'absolute', left: 0, bottom: 0 },
  high: { position: 'absolute', right: 0, top: 0 },
  picture: { position: 'absolute', right: 0, bottom: 0, width: scale(290), height: scale(220) },
  back: { margin: 20, alignSelf: 'flex-start' },
  texts: { width: scale(190), marginLeft: 20, gap: 4 },
  white: { color: COLORS.white },
});
