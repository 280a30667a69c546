import { HttpError } from '@tavreno/common/platform/httpRequest';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

/** A request ended without what was asked for, and nothing is broken: `reason` is what its caller is told. */
export class Refused extends HttpError {
  override name = 'Refused';

  constructor(
    readonly reason?: unknown,
    /** What the state keeps of it. */
    readonly shown?: unknown,
  ) {
    super('Refused', 422, reason, { status: 422, response: reason, responseURL: '' });
  }
}

/** What the back end says to the payer about a request that it refused. */
export const saidBy = ({ response }: HttpError): string =>
  textOf(fieldsOf(response).data) || otherServicesStrings.somethingWentWrongError;

/** The back end refused what the payer had entered. */
export const isPayersMistake = ({ response }: HttpError): boolean => fieldsOf(response).statusCode === '4XX';
