import { mkdtempDisposableSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

/** To be declared with `using`: it goes when the block ends. */
export const temporaryFolder = () => mkdtempDisposableSync(join(tmpdir(), 'trenvo-bench-'))
