// Builds the package for users outside this repository, who can't read its sources directly.
import { execFileSync } from 'node:child_process'
import { rmSync } from 'node:fs'
import { join } from 'node:path'
import { bundle, packageFolder } from './bundle'

rmSync(join(packageFolder, 'dist'), { recursive: true, force: true })
bundle('dataFormatterEntry')
bundle('dataFormatterConstants')

const typescript = require.resolve('typescript/bin/tsc')
execFileSync(process.execPath, [typescript, '-p', 'tsconfig.build.json'], { cwd: packageFolder, stdio: 'inherit' })
