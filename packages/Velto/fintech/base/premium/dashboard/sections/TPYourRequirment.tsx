/*
 * Sums up the home that the buyer looks for and leads to the form where it is added or edited. On
 * mount the loader is raised, and at each focus the requirement is fetched, so that a change made
 * in the form shows on return. The summary, the loading state and the choice of button all come
 * from the store. On unmount the requirement data is updated with an empty object.
 */
import { useFocusEffect } from '@react-navigation/native';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { setRgLoader, updateRgData } from '@tavreno/common/domain/places/requirmentGathering';
import { getRecentSearchString } from '@tavreno/common/domain/search/filterSummary';
import { Shimmer } from '@tavreno/common/ui/dark/Shimmer';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { getRGData } from '../../../search/requirement/requirementActions';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../../shared/useSuiteNavigation';
import { STRINGS } from '../../state/guidedFlowStrings';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { componentStrings, type DashboardSectionProps } from '../dashboardNames';
import { DashboardSection } from '../DashboardSection';
import { commonStrings } from '../dashboardStrings';
import { TpGradientButton } from '../kit/TpGradientButton';
import { TpNudgeButton } from '../kit/TpNudgeButton';

/**
 * Both buttons open the same form and share a test id; they differ in look and title, as adding is
 * urged more than editing.
 */
const TpRequirementCta = ({ isRequirementData }: { isRequirementData: boolean }) => {
  const navigation = useSuiteNavigation();
  const open = (): void => navigation.navigate('REQUIRMENT_GATHERING_1_SCREEN');
  return isRequirementData ? (
    <TpGradientButton onPress={open} style={styles.edit} testID="tpRequirement" title={STRINGS.EDIT} />
  ) : (
    <TpNudgeButton onPress={open} style={styles.add} testID="tpRequirement" title={STRINGS.ADD_REQUIREMENT} />
  );
};

/**
 * The bars and the gap between them take 30 + 10 + 25 = 65 points, less than the 84 of the picture
 * beside them, so the box keeps the picture's height while loading.
 */
const Placeholder = () => (
  <Loading style={styles.texts}>
    <Shimmer style={styles.firstBar} />
    <Shimmer style={styles.secondBar} />
  </Loading>
);

/** What home the buyer looks for, as their manager and the recommendations know it. */
export const TPYourRequirment = (_props: DashboardSectionProps) => {
  const dispatch = useSuiteDispatch();
  const isLoading = useSuiteSelector(TpPlanSelectors.getIsRgLoader);
  const requirement = useSuiteSelector(TpPlanSelectors.getPreviousRgDataToEdit);
  // The summary is built only from a requirement whose base has entries. A missing requirement, a
  // missing base and an empty one all give an empty text, which the view below replaces with a
  // prompt.
  const summary = requirement?.base?.length ? getRecentSearchString(requirement) : '';

  // Stands above the focus effect on purpose: React runs the effects of a component in the order
  // they are written, so on mount the loader is up before the request starts. Later visits don't
  // raise it from here, and the known summary can stay on screen meanwhile.
  useEffect(() => {
    dispatch(setRgLoader());
    // The void matters, as React expects a cleanup to return nothing, and dispatch has a result.
    return () => void dispatch(updateRgData({}));
  }, [dispatch]);
  // It may have been edited meanwhile.
  useFocusEffect(useCallback(() => void dispatch(getRGData()), [dispatch]));

  // A summary is cut after two lines, while the prompt may take as many as it needs. The button
  // goes by the requirement being defined at all, not by the summary.
  return (
    <DashboardSection id={componentStrings.TP_YOUR_REQUIRMENT} style={styles.section}>
      <BaseText accessibilityRole="header" look={styles.title}>
        {commonStrings.UR_REQ}
      </BaseText>
      <View style={styles.box}>
        <View style={styles.picture}>
          <ClipboardList color={COLORS.white} size={36} />
        </View>
        {isLoading ? (
          <Placeholder />
        ) : (
          <View style={styles.texts}>
            <BaseText look={styles.summary} numberOfLines={summary ? 2 : undefined}>
              {summary || STRINGS.PLEASE_ADD_YOUR_REQUIREMENT}
            </BaseText>
            <TpRequirementCta isRequirementData={requirement !== undefined} />
          </View>
        )}
      </View>
    </DashboardSection>
  );
};
TPYourRequirment.displayName = componentStrings.TP_YOUR_REQUIRMENT;

const styles = StyleSheet.create({
  section: { gap: 12, padding: 20, backgroundColor: COLORS.violet1d },
  title: { ...Titles.t14_500, color: COLORS.white },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 13,
    padding: 13,
    borderRadius: 6,
    backgroundColor: 'rgba(255, 255, 255, 0.06)',
  },
  picture: {
    width: 84,
    height: 84,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
  },
  texts: { flex: 1, gap: 10 },
  summary: { ...SubTitles.s14_400, lineHeight: 20, color: COLORS.white },
  add: { height: 32, borderRadius: 8 },
  edit: { minHeight: 35 },
  firstBar: { height: 30 },
  secondBar: { width: 150, height: 25 },
});
