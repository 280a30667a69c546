/*
 * Reserves room for the FAQ on the landing page and mounts the title and tabs only after the
 * parent calls showContent through the ref. That first call also reports the section as seen.
 * Until then the parent gets layout events from an empty box, and the section disappears
 * altogether once the request has succeeded without questions.
 */
import type { Ref } from 'react';
import { useImperativeHandle, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { RENT_PAY_EVENT_CATEGORIES } from '@tavreno/common/frame/analytics/RENT_PAY_EVENT_CATEGORIES';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { Appear } from '../parts/Appear';
import { LandingPart } from '../parts/LandingPart';
import { SectionTitle } from '../parts/SectionTitle';
import { getRequestStatus, VeltoLandingSelector } from '../VeltoLandingSelector';
import { FaqTabs } from './FaqTabs';

export interface VeltoFaqSectionHandle {
  /** The section comes into view. */
  showContent(): void;
}

interface VeltoFaqSectionProps {
  ref?: Ref<VeltoFaqSectionHandle>;
  onLayout: (event: LayoutChangeEvent) => void;
}

const FaqStub = () => (
  <View style={styles.stub}>
    {[0, 1, 2, 3].map((row) => (
      <StubBlock key={row} height={44} radius={10} width="100%" />
    ))}
  </View>
);

/** Holds its place, and draws its questions once somebody comes near. */
export const VeltoFaqSection = ({ ref, onLayout }: VeltoFaqSectionProps) => {
  const faq = useSuiteSelector(VeltoLandingSelector.getVeltoFaqList) ?? {};
  const [loadContent, setLoadContent] = useState(false);
  const isSeen = useRef(false);
  // Both halves are needed: before the request succeeds an empty faq is no proof that there are no
  // questions, and the box must keep its place.
  const hasNone = useSuiteSelector(getRequestStatus('faq')) === 'success' && isEmpty(faq);

  // The empty dependency list keeps one handle for the component's life. That works because the
  // callback touches only a state setter and a ref, which stay the same between renders.
  useImperativeHandle(
    ref,
    () => ({
      // May be called repeatedly, for example on each scroll event: the ref lets the analytics
      // event through once per mount, and setting true again changes nothing.
      showContent: () => {
        setLoadContent(true);
        if (!isSeen.current)
          trackEvent(RENT_PAY_EVENT_CATEGORIES.VELTO_LANDING_PAGE_CATEGORY, 'faq_section_seen');
        isSeen.current = true;
      },
    }),
    [],
  );

  // Must stay below the hooks, which have to run in the same order on each render.
  if (hasNone) return null;
  return (
    <View onLayout={onLayout} style={styles.section}>
      {loadContent && (
        <>
          <Appear delay={400}>
            <SectionTitle
              smallTitle="SUPPORT"
              style={styles.title}
              testID="rp_faq_title"
              title="Frequently asked questions"
            />
          </Appear>
          <Appear delay={800}>
            <LandingPart isEmpty={isEmpty(faq)} request="faq" stub={<FaqStub />}>
              <FaqTabs faq={faq} />
            </LandingPart>
          </Appear>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { minHeight: scale(400) },
  title: { marginTop: 1, marginBottom: 38 },
  stub: { gap: 12, paddingHorizontal: 24 },
});
