/*
 * Fills the plan list's place while there are no plans to show. During a fetch it draws
 * placeholder cards, otherwise a box with a retry button, and the caller supplies both the flag
 * and the retry action.
 */
import { StyleSheet, View } from 'react-native';
import { MediumImpactBtn } from '@tavreno/common/ui/dark/MediumImpactBtn';
import { STRINGS } from '../state/STRINGS';
import { sectionStyles } from './sectionStyles';
import { TpProductBg } from './TpProductBg';
import { TpV2ProductCardLoader } from './TpV2ProductCard';

/**
 * Four placeholder cards; the values serve only as React keys.
 */
const PLACES = [0, 1, 2, 3];

interface TpProductListRetryViewProps {
  onRetry: () => void;
  /**
   * Left out, it counts as not fetching, so the retry button shows.
   */
  productFetching?: boolean;
}

/** Stands where the plans aren't: they come, or they can be asked for once more. */
export const TpProductListRetryView = ({ onRetry, productFetching = false }: TpProductListRetryViewProps) =>
  productFetching ? (
    <View style={[sectionStyles.section, styles.list]} testID="tpV2PlansLoading">
      {PLACES.map((place) => (
        <TpV2ProductCardLoader key={place} />
      ))}
    </View>
  ) : (
    <TpProductBg style={sectionStyles.section}>
      <View style={styles.box}>
        <MediumImpactBtn
          onPress={onRetry}
          style={styles.button}
          theme="fuchsia"
          title={`${STRINGS.PLS_TRY_AGAIN}.`}
        />
      </View>
    </TpProductBg>
  );

const styles = StyleSheet.create({
  list: { gap: 10 },
  box: { height: 244, justifyContent: 'center' },
  button: { alignSelf: 'center' },
});
