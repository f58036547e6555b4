/** A record of the backend. `__typename` is its GraphQL type, so that unions and interfaces resolve. */
export interface Entity {
  id: string;
  __typename: string;
}

/** One typed table, in memory, in insertion order. */
export class Collection<T extends Entity> {
  private readonly rows = new Map<string, T>();
  /** Rows by what a field holds, for the fields that were asked for. */
  private readonly indexes = new Map<keyof T, Map<unknown, Map<string, T>>>();

  get(id: string | null | undefined): T | undefined {
    return id == null ? undefined : this.rows.get(id);
  }

  all(): T[] {
    return [...this.rows.values()];
  }

  where(test: (row: T) => boolean): T[] {
    return this.all().filter(test);
  }

  /**
   * The rows with a value in a field, such as those of one person, without going through all. Such a
   * field changes by `update` only.
   */
  by<Name extends keyof T>(name: Name, value: T[Name]): T[] {
    if (!this.indexes.has(name)) {
      this.indexes.set(name, new Map());
      for (const row of this.rows.values()) this.note(row, name);
    }
    return [...(this.indexes.get(name)?.get(value)?.values() ?? [])];
  }

  find(test: (row: T) => boolean): T | undefined {
    for (const row of this.rows.values()) if (test(row)) return row;
    return undefined;
  }

  insert(row: T): T {
    if (this.rows.has(row.id)) throw new Error(`${row.__typename} ${row.id} exists already`);
    this.rows.set(row.id, row);
    this.noteAll(row);
    return row;
  }

  update(id: string, changes: Partial<T>): T {
    const row = this.rows.get(id);
    if (!row) throw new Error(`no record ${id} to update`);
    this.forget(row, changes);
    Object.assign(row, changes);
    this.noteAll(row);
    return row;
  }

  /** Puts a record in the place of the one with its id, for a record that becomes another kind. */
  replace(row: T): T {
    const before = this.rows.get(row.id);
    if (!before) throw new Error(`no record ${row.id} to replace`);
    this.forget(before, row);
    this.rows.set(row.id, row);
    this.noteAll(row);
    return row;
  }

  remove(id: string): boolean {
    const row = this.rows.get(id);
    if (row) for (const [name, groups] of this.indexes) groups.get(row[name])?.delete(id);
    return this.rows.delete(id);
  }

  private note(row: T, name: keyof T): void {
    const groups = this.indexes.get(name);
    const group = groups?.get(row[name]) ?? new Map<string, T>();
    groups?.set(row[name], group.set(row.id, row));
  }

  private noteAll(row: T): void {
    for (const name of this.indexes.keys()) this.note(row, name);
  }

  /** Takes a row out of where it won't belong any more. */
  private forget(row: T, changes: Partial<T>): void {
    for (const [name, groups] of this.indexes)
      if (name in changes && changes[name] !== row[name]) groups.get(row[name])?.delete(row.id);
  }
}
