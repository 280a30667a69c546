/** What a test sees of a request that the app sent. */
export interface SentRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  body: string | undefined;
}

export interface Answer {
  status?: number;
  body?: unknown;
  /** Sent as it is, in place of JSON. */
  text?: string;
}

let underWay = 0;

/** How many requests wait for an answer that will come. */
export const requestsUnderWay = (): number => underWay;

type Respond = (request: SentRequest) => Answer | Promise<Answer> | 'never';

/**
 * Answers the app's requests in a test, below the whole network layer. Returns the requests as they are sent.
 * "never" leaves a request without an answer until it times out.
 */
export const answerRequests = (respond: Respond): SentRequest[] => {
  const sent: SentRequest[] = [];

  class FakeXhr {
    status = 0;
    response = '';
    responseText = '';
    responseType = '';
    responseURL = '';
    readyState = 0;
    timeout = 0;
    private readonly listeners = new Map<string, (event: { type: string }) => void>();
    private request: SentRequest = { method: '', url: '', headers: {}, body: undefined };
    private timer: ReturnType<typeof setTimeout> | undefined;

    addEventListener(type: string, listener: (event: { type: string }) => void): void {
      this.listeners.set(type, listener);
    }

    open(method: string, url: string): void {
      this.request = { ...this.request, method, url };
      this.responseURL = url;
    }

    setRequestHeader(name: string, value: string): void {
      this.request.headers[name] = value;
    }

    getAllResponseHeaders(): string {
      return '';
    }

    abort(): void {
      clearTimeout(this.timer);
      this.readyState = 0;
    }

    send(body?: string): void {
      this.request.body = body;
      sent.push(this.request);
      const answer = respond(this.request);
      if (answer === 'never') {
        if (this.timeout) this.timer = setTimeout(() => this.emit('timeout'), this.timeout);
        return;
      }
      underWay += 1;
      void Promise.resolve(answer)
        .then(({ status = 200, body: data, text }) => {
          this.readyState = 4;
          this.status = status;
          this.response = text ?? (data === undefined ? '' : JSON.stringify(data));
          this.responseText = this.response;
          this.emit(status === 0 ? 'error' : 'load');
        })
        .finally(() => {
          underWay -= 1;
        });
    }

    private emit(type: string): void {
      this.listeners.get(type)?.({ type });
    }
  }

  Object.assign(globalThis, { XMLHttpRequest: FakeXhr });
  return sent;
};
