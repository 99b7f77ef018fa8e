import { delay, put } from 'typed-redux-saga';
import { agree, type Facts, type Statement, statementIn } from './command-facts';
import { hubActions } from './hub-slice';

/** Milliseconds for which a press counts for more than what the room says; then the room is believed, or asked. */
const PATIENCE = 2500;

/** The last command for a device and verb, until it is settled. */
interface Command extends Statement {
  /** What it and those before it asked for, as far as no answer has come. */
  open: Facts[];
  isAnswered: boolean;
  /** What the room has said that isn't what was asked for. */
  doubts: string[];
}

const commands = new Map<string, Command>();

const keyOf = ({ verb, device }: Statement) => `${verb} ${device}`;

/** Notes a command that is about to go out. */
export function noteCommand(text: string): Command | undefined {
  const statement = statementIn(text);
  if (!statement) return undefined;
  const { open = [], doubts = [] } = commands.get(keyOf(statement)) ?? {};
  const command = { ...statement, open: [...open, statement.facts], isAnswered: false, doubts };
  commands.set(keyOf(statement), command);
  return command;
}

/** Nothing will be answered any more: a new link begins with a question of its own. */
export const forgetCommands = () => commands.clear();

/** Takes note of what the room says; tells whether it may be shown, as far as this command goes. */
function settle(command: Command, { verb, facts }: Statement, text: string) {
  const isWanted = agree(command.facts, facts);
  const answered = command.open.findIndex((asked) => agree(asked, facts));
  // Nobody has asked for this here: somebody else has, after the command was carried out.
  const isNews = !isWanted && command.isAnswered && answered < 0;
  if (verb === command.verb) {
    if (answered >= 0) command.open.splice(answered, 1);
    if (isWanted) Object.assign(command, { isAnswered: true, doubts: [] });
  }
  if (!isWanted) command.doubts.push(text);
  if (isNews || (!command.open.length && !command.doubts.length)) commands.delete(keyOf(command));
  return isWanted || isNews;
}

/** Whether a text from the room tells what is so now, and not what was before the last press. */
export function isCurrent(text: string) {
  const heard = statementIn(text);
  if (!heard) return true;
  const related = [...commands.values()].filter(
    ({ device, facts }) => device === heard.device && Object.keys(heard.facts).some((field) => field in facts),
  );
  // Another phone's toggle answers nothing.
  if (Object.values(heard.facts).every((fact) => fact === undefined)) return !related.length;
  return related.map((command) => settle(command, heard, text)).every(Boolean);
}

/** Without its answer, a command isn't sent again: what the device does instead is shown, or asked for once. */
export function* awaitAnswer(command: Command) {
  yield* delay(PATIENCE);
  if (commands.get(keyOf(command)) !== command) return;
  commands.delete(keyOf(command));
  const { isAnswered, doubts, verb, device } = command;
  if (doubts.length && !isAnswered) for (const text of doubts) yield* put(hubActions.onHubMsg(text));
  else if (doubts.length || !isAnswered) {
    yield* put(hubActions.requestSendMsgToHub(verb === 'AMP' ? `AMP QUERY ${device}` : 'QUERY'));
  }
}
