import { StyleSheet, View } from 'react-native';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { NewsForYouStub } from './NewsForYouStub';
import { NewsSliderStub } from './NewsSliderStub';

const SponsoredCard = () => (
  <View style={styles.sponsored}>
    <StubBlock height={scale(80)} width={scale(225)} />
    <StubBlock height={18} width={120} />
    <StubBlock height={18} width={239} />
    <StubBlock height={18} width={239} />
  </View>
);

export const NewsHomePageStub = () => (
  <View style={styles.page} testID="newsHomeLoading">
    <NewsSliderStub width={scale(300)} />
    <Stub style={styles.row}>
      <SponsoredCard />
      <SponsoredCard />
    </Stub>
    <NewsForYouStub />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: scale(24), paddingLeft: scale(16) },
  row: { flexDirection: 'row', gap: 16, overflow: 'hidden' },
  sponsored: {
    flexShrink: 0,
    width: scale(250),
    height: scale(180),
    justifyContent: 'flex-end',
    gap: 8,
  },
});
