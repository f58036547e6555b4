/** A record of the backend. `__typename` is its GraphQL type, so that unions and interfaces resolve. */
export interface Entity {
  id: string;
  __typename: string;
}

/** One typed table, in memory, in insertion order. */
export class Collection<T extends Entity> {
  private readonly rows = new Map<string, T>();

  get(id: string | null | undefined): T | undefined {
    return id == null ? undefined : this.rows.get(id);
  }

  all(): T[] {
    return [...this.rows.values()];
  }

  where(test: (row: T) => boolean): T[] {
    return this.all().filter(test);
  }

  find(test: (row: T) => boolean): T | undefined {
    for (const row of this.rows.values()) if (test(row)) return row;
    return undefined;
  }

  insert(row: T): T {
    if (this.rows.has(row.id)) throw new Error(`${row.__typename} ${row.id} exists already`);
    this.rows.set(row.id, row);
    return row;
  }

  update(id: string, changes: Partial<T>): T {
    const row = this.rows.get(id);
    if (!row) throw new Error(`no record ${id} to update`);
    return Object.assign(row, changes);
  }

  /** Puts a record in the place of the one with its id, for a record that becomes another kind. */
  replace(row: T): T {
    if (!this.rows.has(row.id)) throw new Error(`no record ${row.id} to replace`);
    this.rows.set(row.id, row);
    return row;
  }

  remove(id: string): boolean {
    return this.rows.delete(id);
  }
}
