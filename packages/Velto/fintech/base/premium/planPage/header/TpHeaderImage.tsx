import { View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { PREMIUM_PLAN_IMAGES } from '../../kit/PREMIUM_PLAN_IMAGES';
import { strings } from '../../kit/strings';
import { headerImageStyle as styles } from '../../kit/TpCommonPageStyles';

/** The name of the plan, in its light. */
export const TpHeaderImage = ({ isPgService = false }: { isPgService?: boolean }) => (
  <View style={styles.backdrop}>
    <KitImage
      resizeMode="stretch"
      source={PREMIUM_PLAN_IMAGES.promo}
      style={styles.light}
      testID="tavreno-image"
    />
    <View style={styles.row}>
      <KitImage source={PREMIUM_PLAN_IMAGES.gem} style={styles.icon} testID="diamond-icon" />
      <BoxedText look={styles.word} testID="premium-text">
        {strings.PREMIUM}
      </BoxedText>
      {isPgService && (
        <View style={styles.badge} testID="pg-badge-icon">
          <BoxedText look={styles.badgeText}>PG</BoxedText>
        </View>
      )}
    </View>
  </View>
);
