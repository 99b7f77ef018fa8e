import type { UnknownAction } from 'redux';

/** "requestSendMsgToHub" → "REQUEST_SEND_MSG_TO_HUB" */
type UpperSnake<Name extends string, Done extends string = ''> = Name extends `${infer Char}${infer Rest}`
  ? UpperSnake<Rest, Char extends Lowercase<Char> ? `${Done}${Uppercase<Char>}` : `${Done}_${Char}`>
  : Done extends `_${infer Word}`
    ? Word
    : Done;

type CreatorTable = Record<string, (...args: never[]) => object>;

export type Creator<Type extends string, Args extends unknown[], Fields> = ((
  ...args: Args
) => Fields & { type: Type }) & {
  type: Type;
};

export type Actions<Table extends CreatorTable> = {
  readonly [Name in keyof Table & string]: Creator<UpperSnake<Name>, Parameters<Table[Name]>, ReturnType<Table[Name]>>;
};

/** The action that a creator makes: `Action<typeof hubActions.onHubState>`. */
export type Action<Made extends (...args: never[]) => unknown> = ReturnType<Made>;

const upperSnake = (name: string) => name.replace(/(?!^)[A-Z]/g, '_$&').toUpperCase();

/**
 * Makes a slice's creators. The creator's name is the action's type, so two slices that name the same creator answer
 * to the same action.
 */
export function defineActions<const Table extends CreatorTable>(table: Table): Actions<Table> {
  const entries = Object.entries(table).map(([name, fieldsOf]) => {
    const type = upperSnake(name);
    const create = (...args: never[]) => ({ ...fieldsOf(...args), type });
    return [name, Object.assign(create, { type })];
  });
  return Object.fromEntries(entries) as Actions<Table>;
}

type AnyCreator = Creator<string, never[], object>;

type Cases<State, Made extends { type: string }> = {
  [Type in Made['type']]?: (state: State, action: Extract<Made, { type: Type }>) => State;
};

/** `defineReducer<HubState, typeof hubActions>(INITIAL_STATE, {…})`: each case is named by its action's type. */
export function defineReducer<State, Table extends Record<string, AnyCreator>>(
  initialState: State,
  cases: Cases<State, ReturnType<Table[keyof Table]>>,
) {
  const caseOf = new Map(Object.entries(cases)) as Map<string, (state: State, action: UnknownAction) => State>;
  return (state: State = initialState, action: UnknownAction): State =>
    caseOf.get(action.type)?.(state, action) ?? state;
}
