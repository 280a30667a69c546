/** Holds one reference for whoever can't be handed it. */
export class ReferencesHandler<Value> {
  private reference: Value | undefined;

  setReference(value: Value | undefined): void {
    this.reference = value;
  }

  getRef(): Value | undefined {
    return this.reference;
  }

  freeMemory(): void {
    this.reference = undefined;
  }
}
