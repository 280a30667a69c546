import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface TpContentLoaderProps {
  isContentShow: boolean;
  isContentError: boolean;
  /** There are plans already: others are on their way. */
  isOver: boolean;
  onTryAgain: () => void;
}

/** Stands for the plans until they are there. */
export const TpContentLoader = ({
  isContentShow,
  isContentError,
  isOver,
  onTryAgain,
}: TpContentLoaderProps) => {
  if (isContentShow) return null;
  return (
    <View style={isOver ? styles.over : styles.alone}>
      {isContentError ? (
        <Notice
          onPress={onTryAgain}
          testID="tpPlans"
          text="Check your connection and try again."
          title="Something went wrong"
        />
      ) : (
        <Loading>
          <ActivityIndicator color={COLORS.white} />
        </Loading>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  alone: { minHeight: 320, justifyContent: 'center' },
  // Keeps presses from plans that are about to go.
  over: { ...StyleSheet.absoluteFill, paddingTop: 60, backgroundColor: 'rgba(30, 7, 29, 0.7)' },
});
