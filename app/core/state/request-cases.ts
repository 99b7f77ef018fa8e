/** Every "addGuestRoom" of which the table has "addGuestRoomSuccess" and "addGuestRoomFailure". */
type StemOf<Table> = {
  [Name in keyof Table]: Name extends `${infer Stem}Success`
    ? `${Stem}Failure` extends keyof Table
      ? Stem
      : never
    : never;
}[keyof Table];

type TypesOf<Table, Name> = Name extends keyof Table
  ? Table[Name] extends { type: infer Type }
    ? Type
    : never
  : never;

type Case = <State>(state: State, action: object) => State;

/**
 * The three cases of a request whose fields follow the rule: while "addGuestRoom" is under way `addGuestRoomFetching` is
 * set, `addGuestRoomAction` tells what was asked for, and `addGuestRoomPayload` or `addGuestRoomError` how it ended.
 *
 *     const request = requestCases(pairingActions);
 *     defineReducer(INITIAL_STATE, { ...request('requestAddGuestRoom', 'addGuestRoom') });
 *
 * Fields that have another name than the outcomes are named last. With `keepsPayload`, what an earlier request brought
 * stays until the next success.
 */
export const requestCases =
  <Table extends Record<keyof Table, { type: string }>>(actions: Table, { keepsPayload = false } = {}) =>
  <Begin extends keyof Table, Stem extends StemOf<Table> & string>(begin: Begin, stem: Stem, fields: string = stem) => {
    const typeOf = (name: keyof Table | string) => actions[name as keyof Table].type;
    const fieldOf = (action: object, end: string) => ({
      [fields + end]: (action as Record<string, unknown>)[fields + end],
    });
    const begun: Case = (state, action) => ({
      ...state,
      ...fieldOf(action, 'Action'),
      [`${fields}Fetching`]: true,
      ...(!keepsPayload && { [`${fields}Payload`]: null }),
      [`${fields}Error`]: null,
    });
    const ended =
      (end: 'Payload' | 'Error'): Case =>
      (state, action) => ({ ...state, ...fieldOf(action, end), [`${fields}Fetching`]: false });

    return {
      [typeOf(begin)]: begun,
      [typeOf(`${stem}Success`)]: ended('Payload'),
      [typeOf(`${stem}Failure`)]: ended('Error'),
    } as Record<TypesOf<Table, Begin | `${Stem}Success` | `${Stem}Failure`> & string, Case>;
  };
