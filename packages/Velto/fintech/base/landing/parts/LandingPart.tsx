import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { LANDING_REQUESTS, type LandingRequest } from '../landingActions';
import { getRequestStatus } from '../VeltoLandingSelector';
import { SectionTitle } from './SectionTitle';

interface LandingPartProps {
  /** Brings the content. */
  request: LandingRequest;
  isEmpty: boolean;
  title?: string;
  smallTitle?: string;
  onSeeAll?: () => void;
  /** As large as the content, until it comes. */
  stub: ReactNode;
  /** In place of the whole part when there is nothing to show; without it the part leaves no gap. */
  empty?: ReactNode;
  children: ReactNode;
}

/** A part of the page that loads and fails by itself. */
export const LandingPart = ({
  request,
  isEmpty,
  title,
  smallTitle,
  onSeeAll,
  stub,
  empty = null,
  children,
}: LandingPartProps) => {
  const dispatch = useDispatch();
  const status = useSuiteSelector(getRequestStatus(request));
  if (isEmpty && status === 'success') return empty;

  const renderContent = () => {
    if (!isEmpty) return children;
    if (status === 'error')
      return <TryAgain onPress={() => dispatch(LANDING_REQUESTS[request].ask())} style={styles.failure} />;
    return <Stub>{stub}</Stub>;
  };
  return (
    <View style={styles.part} testID={`landing-${request}`}>
      {title && <SectionTitle onSeeAll={onSeeAll} smallTitle={smallTitle} title={title} />}
      {renderContent()}
    </View>
  );
};

const styles = StyleSheet.create({ part: { paddingBottom: 36 }, failure: { marginHorizontal: 24 } });
