import type { Action } from 'redux';
import { createPromiseDispatch, type Waiting } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { veltoHooksConfig } from '../../shared/veltoHooksConfig';
import { submitSupportForm } from './supportActions';

interface Letter {
  message: string;
  email: string;
  subject: string;
  /** The kind of the order that it is about. */
  serviceName?: string;
}

const services: Readonly<Record<string, number>> = veltoHooksConfig;

/** Settles once our support has the letter, or can't have it. The payer is told either way. */
export const sendToSupport = (
  dispatch: (action: Action) => unknown,
  { message, email, subject, serviceName = '' }: Letter,
): Promise<unknown> =>
  createPromiseDispatch((waiting: Waiting) => submitSupportForm({ ...waiting }), dispatch, {
    message,
    email_id: email,
    subject,
    orderTypeId: services[serviceName] ?? 1,
  });
