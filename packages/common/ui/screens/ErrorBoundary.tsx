import { Component, Fragment, type ReactNode } from 'react';
import { reportFault } from '../../frame/reports/nonFatalReports';
import { TryAgain } from '../notices/TryAgain';

export interface ErrorBoundaryProps {
  /** What stands inside, for the report. */
  name: string;
  /** Takes the place of the line that says so. */
  renderFailure?: (tryAgain: () => void) => ReactNode;
  children: ReactNode;
}

interface ErrorBoundaryState {
  hasFailed: boolean;
  attempt: number;
}

/** What breaks inside leaves the rest of the app alone, and can be tried again. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  static getDerivedStateFromError = (): Partial<ErrorBoundaryState> => ({ hasFailed: true });

  override state: ErrorBoundaryState = { hasFailed: false, attempt: 0 };

  override componentDidCatch(error: unknown): void {
    reportFault(this.props.name, error);
  }

  tryAgain = (): void => this.setState(({ attempt }) => ({ hasFailed: false, attempt: attempt + 1 }));

  override render(): ReactNode {
    const { renderFailure, children } = this.props;
    const { hasFailed, attempt } = this.state;
    if (!hasFailed) return <Fragment key={attempt}>{children}</Fragment>;
    return renderFailure ? renderFailure(this.tryAgain) : <TryAgain onPress={this.tryAgain} />;
  }
}
