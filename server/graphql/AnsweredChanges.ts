import type { GraphQLAnswer } from "./execute";

/** Far more than people send while an answer may still be asked for again. */
const limit = 1000;

/** Whether anything was done: a change that failed answers null. */
const isDone = ({ body }: GraphQLAnswer) =>
  Object.values(body.data ?? {}).some((value) => value !== null);

/**
 * The answers to changes, by the keys they came with. A change that is sent again, because its
 * answer was lost, gets the first answer and isn't done twice; one that was refused may try again.
 */
export class AnsweredChanges {
  private readonly answers = new Map<string, Promise<GraphQLAnswer>>();

  /** Gives the known answer, also to a change that is still being made. */
  once(key: string, change: () => Promise<GraphQLAnswer>): Promise<GraphQLAnswer> {
    const known = this.answers.get(key);
    if (known) return known;
    const answer = change();
    this.answers.set(key, answer);
    const forget = () => this.answers.delete(key);
    answer.then((result) => isDone(result) || forget(), forget);
    const [oldest] = this.answers.keys();
    if (oldest !== undefined && this.answers.size > limit) this.answers.delete(oldest);
    return answer;
  }
}
